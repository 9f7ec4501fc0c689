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

/** A comment as the database hands it out; those just sent look the same. */
export interface CommentSnapshot {
  id: string;
  data(): ShowComment;
}

/** Somebody named in the text that is being written. `text` is what stands there for them. */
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
  /** The picture as a data URI; missing where none can be taken. */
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

/** From the first screen of the action sheet to the one in front. */
export type SheetScreens = readonly (keyof ShowCaseActionParamList)[];

/** Why the host's automatic pause and resume rest. */
type HostPauseMarker = 'pauseManually' | 'finishManually' | 'finishByRemote';

/** What the parts of one show room share. Every field lives as long as the room. */
export interface ShowCaseContextVariables {
  /** The page's own: muting one show of a row mutes them all. */
  muted$: BehaviorSubject<boolean>;
  commentInput: RefObject<TextInput | null>;
  /** The unsent comment, and whom it mentions. */
  commentText$: BehaviorSubject<string>;
  commentMentions$: BehaviorSubject<PendingMention[]>;
  /** The comments that the list shows now, newest first. */
  commentsCache: { current: CommentSnapshot[] };
  /** The action sheet is open. */
  isPresentingActions: BehaviorSubject<boolean>;
  /** None while the action sheet is closed. */
  sheetScreens$: BehaviorSubject<SheetScreens>;
  /** Empty in a room without an action sheet. */
  actions: RefObject<ShowCaseActionsHandle | null>;
  canvasRef: RefObject<ShowCanvasHandle | null>;
  /** As chosen in the last purchase of this room. */
  lastShippingMode$: BehaviorSubject<ShippingMode | undefined>;
  /** Addresses of sounds that the host's video engine mixes into the show. */
  loopbackAudioMixing$: Subject<string>;
  /** Above the video and its controls, and above the action sheet. */
  animationsRef: RefObject<ShowCaseAnimationsHandle | null>;
  foregroundAnimationsRef: RefObject<ShowCaseAnimationsHandle | null>;
  skipPauseShowCallOnNext: BehaviorSubject<HostPauseMarker | undefined>;
  wayIn: WayIn;
  /** Opens the show's video channel. */
  rtcToken$: BehaviorSubject<ChannelToken | null>;
  /** The picture of the token with which the viewer joined a gated show. */
  connectedNtf$: BehaviorSubject<string | null>;
  /** Sent from this device, newest first. */
  localComments$: BehaviorSubject<CommentSnapshot[]>;
  /** By comment. */
  commentsUpvoteCount$: BehaviorSubject<Readonly<Record<string, number>>>;
  /** While set, a signed-out viewer gets no live video. */
  pauseStreamUntilUserSignIn$: BehaviorSubject<boolean>;
  localStreamingPoorQuality$: BehaviorSubject<boolean>;
  /** Offers to follow the user with this id. */
  displayFollowSellerUpSell$: Subject<string>;
  pipCanvasRef: RefObject<{ startPictureInPicture(): void } | null>;
  tolvPurchaseAnimationRef: RefObject<PurchaseAnimationHandle | null>;
}

/** For code that also runs outside a show room; inside one `useShowCaseContext` is shorter. */
export const ShowCaseNavigatorContext = createContext<ShowCaseContextVariables | undefined>(undefined);
