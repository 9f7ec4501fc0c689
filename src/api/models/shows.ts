import type { TicketPaymentType } from '@/api/enums/payments';
import type { ShowPermission } from '@/api/enums/permissions';
import type {
  CreateTimerRequestTypeEnum,
  SendPlainCommentRequestTypeEnum,
  SendShareCommentRequestTypeEnum,
} from '@/api/enums/recordTypes';
import type { ShippingMode } from '@/api/enums/shippingMethods';
import type {
  GiveawayCriteria,
  LiveStreamMode,
  PatchLiveStreamRequestSoldOutActionEnum,
} from '@/api/enums/shows';
import type { PatchLiveStreamRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { OpenRecord } from '@/api/operation';
import type { AddressItem } from './records';

/** The credentials with which a user joins one video or message channel. */
export interface ChannelToken {
  uid: string;
  token: string;
  channel: string;
}
export interface ShowMessageTokens {
  rtmLightningBolts: ChannelToken;
  rtmComments: ChannelToken;
  rtmCommentUpvotes: ChannelToken;
}
export interface LiveStreamTokens extends ShowMessageTokens {
  rtc: ChannelToken;
}

export interface CreateLiveStreamRequest {
  title: string;
  upcomingShowId?: string;
  showEventId?: string;
  showEventTemplateId?: string;
  permission: ShowPermission;
  device: string;
  versionTag: string;
  shippingMode: ShippingMode[];
  /** A pickup address; needed when the show offers pickup. */
  addressId?: string;
  isNftGated: boolean;
  isPatreonGated: boolean;
}
export interface PatchLiveStreamRequest {
  updateMask: PatchLiveStreamRequestUpdateMaskEnum[];
  soldOutAction?: PatchLiveStreamRequestSoldOutActionEnum | null;
  mode?: LiveStreamMode | null;
  showCustomization?: unknown;
}
export interface PauseRequest {
  /** Shown to the viewers while the show is paused. */
  streamPausedText?: string;
  manually: boolean;
}
export interface GenerateTokenRequest {
  deviceId: string;
  /** True when this device broadcasts the show. */
  publish: boolean;
}

/** The proof that a viewer may enter a gated show. */
export type JoinRequest =
  | { nft: { tokenId: string; address: string; signature: string; expiredAt: string } }
  | { patreon: { oauthCode: string; redirectUri: string } };
export interface EligibleNfts {
  nfts: { tokenId: string; detail: { imageUri: string } }[];
}

export interface SendCommentRequest {
  comment:
    | { type: SendPlainCommentRequestTypeEnum; content: string; mentions: CommentMention[] }
    | { type: SendShareCommentRequestTypeEnum };
}
export interface CommentMention {
  userId: string;
  /** The position and length of the mention in the comment's text. */
  offset: number;
  length: number;
}
export interface CommentUpvotes {
  commentId: string;
  totalUpvotes: number;
}
export interface CommentUpvoters {
  total: number;
  upvoters: {
    userId: string;
    username: string;
    avatar: string;
    firstName: string;
    lastNameInitial: string;
  }[];
}
export interface MostUpvotedComment {
  commentId: string;
  comment: OpenRecord;
  commentUpvote: OpenRecord & { totalUpvotes: number };
}

export interface CreateTipRequest {
  name: string;
  description: string;
  defaultImage: string;
  minimumAmount: number;
  stepAmount: number;
}

export interface StartAuctionRequest {
  listingId: string;
  startingPrice: number;
  /** Absent for an auction that the seller ends by hand. */
  timer?: { durationSeconds: number; countdownSeconds: number };
}
export interface CreateTimerRequest {
  name: string;
  type: CreateTimerRequestTypeEnum;
  maxDate: string;
}

export interface CreateGiveawayItemRequest {
  coverImages: string[];
  title: string;
  description: string;
  listingId: string;
  variantId?: string;
  /** What a viewer must do to enter; empty when anybody may. */
  criteria: GiveawayCriteria[];
  prerequisites?: GiveawayCriteria[];
}
export interface CreateGiveawayWinnerRequest {
  winnerIds: string[];
  needShippingFee: boolean;
  quantity: number;
  price: number;
}
export interface CreateSendItemRequest {
  listingId: string;
  variantId?: string;
  quantity: number;
  /** The receiver's user id. */
  to: string;
  price: number;
  needShippingFee: boolean;
  /** Set when the item goes to the winner of an auction. */
  auctionId?: string;
}

export interface CreateUpcomingShowBySellerDto {
  title: string;
  coverImage: string;
  previewVideoURL: string;
  startsAt: string;
  eventId?: string;
  eventTemplateId?: string;
  permission: ShowPermission;
}

export interface PreviewTicketOrderRequest {
  shippingAddress?: AddressItem;
}
export interface TicketOrderPreview {
  shippingFee: number;
  salesTaxAmount: number;
  total: number;
}
export interface CreateTicketOrderRequestV2 {
  buyerName: string;
  userAgent: string;
  paymentType: TicketPaymentType;
  stripeApplePayNonce?: string;
  stripePaymentMethodId?: string;
  shippingMethod?: 'pickup';
  utmParameters?: Record<string, string>;
  /** Absent for a gift. */
  shippingAddress?: AddressItem;
}
