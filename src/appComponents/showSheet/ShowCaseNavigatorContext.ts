import { createContext, type RefObject } from 'react';
import type { TextInput } from 'react-native';
import type { BehaviorSubject, Subject } from 'rxjs';
import type { ChannelToken } from '@/api/models/shows';
import type { ShippingMode } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import type { WayIn } from '@/domain/show/onAir';
import type { ShowComment } from '@/domain/show/ShowComment';
import type { ShowCaseActionParamList } from './ShowCaseActionParamList';
import type { ShowCaseActionsHandle } from './ShowCaseActionsHandle';

/** A comment's document snapshot. Comments that were just sent have the same shape. */
export interface CommentSnapshot {
  id: string;
  data(): ShowComment;
}

/** A user mentioned in the unsent comment, where the mention reads `text`. */
export interface PendingMention {
  mention: { userId: string } & Pick<Profile, 'avatar' | 'username' | 'firstName' | 'lastName'>;
  text: string;
}

export type ShowAnimationRequest =
  | { type: 'gift'; fromUser: Partial<Profile>; toUser: Partial<Profile> }
  | {
      type: 'firstTimePurchase';
      listing?: { defaultImage?: string; name?: string };
      profile: Partial<Profile>;
    }
  | { type: 'lightingBolts' };

export interface ShowCaseAnimationsHandle {
  play(animation: ShowAnimationRequest, sound?: 'ding'): Promise<void>;
}

export interface ShowCanvasHandle {
  /** Resolves to the video's current picture as a data URI. Missing if no picture can be taken. */
  takePictureAsync?(): Promise<string>;
}

export interface PurchaseAnimationHandle {
  animate(purchase: {
    buyerAvatarURL?: string;
    buyerName: string;
    sellerAvatarURL?: string;
    sellerName: string;
    count: number;
  }): void;
}

/** The open screens of the action sheet, the top one last. */
export type SheetScreens = readonly (keyof ShowCaseActionParamList)[];

/** Why the show isn't paused or resumed automatically at the moment. */
type HostPauseMarker = 'pauseManually' | 'finishManually' | 'finishByRemote';

/** What the components of an open show share. Every field except `muted$` lives until the show is closed. */
export interface ShowCaseContextVariables {
  /** Belongs to the page: muting one show also mutes the others between which the viewer can move. */
  muted$: BehaviorSubject<boolean>;
  commentInput: RefObject<TextInput | null>;
  /** The unsent comment. `commentMentions$` has the users whom it mentions. */
  commentText$: BehaviorSubject<string>;
  commentMentions$: BehaviorSubject<PendingMention[]>;
  /** The comments that the list shows now, newest first. */
  commentsCache: { current: CommentSnapshot[] };
  /** Whether the action sheet is open. */
  isPresentingActions: BehaviorSubject<boolean>;
  /** Empty while the action sheet is closed. */
  sheetScreens$: BehaviorSubject<SheetScreens>;
  /** `current` is null in a show without an action sheet. */
  actions: RefObject<ShowCaseActionsHandle | null>;
  canvasRef: RefObject<ShowCanvasHandle | null>;
  /** The shipping mode of the last purchase in this show. */
  lastShippingMode$: BehaviorSubject<ShippingMode | undefined>;
  /** URLs of sounds that the host's video engine mixes into the show. */
  loopbackAudioMixing$: Subject<string>;
  /** Plays above the video and its controls; `foregroundAnimationsRef` also above the action sheet. */
  animationsRef: RefObject<ShowCaseAnimationsHandle | null>;
  foregroundAnimationsRef: RefObject<ShowCaseAnimationsHandle | null>;
  skipPauseShowCallOnNext: BehaviorSubject<HostPauseMarker | undefined>;
  wayIn: WayIn;
  /** The token for the show's video channel. */
  rtcToken$: BehaviorSubject<ChannelToken | null>;
  /** The image URL of the NFT with which the viewer joined a gated show. */
  connectedNtf$: BehaviorSubject<string | null>;
  /** The comments sent from this device, newest first. */
  localComments$: BehaviorSubject<CommentSnapshot[]>;
  /** The number of upvotes by comment id. */
  commentsUpvoteCount$: BehaviorSubject<Readonly<Record<string, number>>>;
  /** Not used at present: nothing sets or reads it. */
  pauseStreamUntilUserSignIn$: BehaviorSubject<boolean>;
  localStreamingPoorQuality$: BehaviorSubject<boolean>;
  /** Emits the id of a user whom the viewer is then invited to follow. */
  displayFollowSellerUpSell$: Subject<string>;
  /** Opens the offer of the item that the viewer has won in this auction. Returns false if none waits for an answer. */
  offerWonItem: RefObject<((auctionId: string) => boolean) | null>;
  pipCanvasRef: RefObject<{ startPictureInPicture(): void } | null>;
  tolvPurchaseAnimationRef: RefObject<PurchaseAnimationHandle | null>;
}

/** For code that also runs outside a show. Inside one, use `useShowCaseContext`. */
export const ShowCaseNavigatorContext = createContext<ShowCaseContextVariables | undefined>(undefined);
