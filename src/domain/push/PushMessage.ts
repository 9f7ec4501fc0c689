/** The kinds of push message, spelled as they are sent, with the fields of each that the app reads. */
interface PushFields {
  badgeEarned: 'userId' | 'userBadgeId' | 'badgeImage';
  chatMention: 'showType' | 'showId' | 'commentId' | 'userId';
  couponAssignToUser: 'sellerId' | 'couponId';
  custom: 'liveStreamId' | 'showId' | 'showEventId' | 'userId';
  directMessage: 'message';
  follow: 'userId';
  giftCreated: never;
  giftRecipientAddressRequired: never;
  giveawayStatusChanged: 'showType' | 'showId' | 'giveawayItemId' | 'status' | 'sellerId' | 'entrantId';
  globalMessage: 'title' | 'message' | 'cta';
  onboardingPush: 'id' | 'test';
  orderReviewRemind: 'orderId';
  orderReviewUpvoted: 'messageId';
  orderStatusChange: 'orderId';
  orderVideoReview: 'messageId';
  orderVideoReviewReply: 'messageId';
  receivedASendItem: never;
  referralGiftReceived: 'receiverId' | 'listingImage';
  sellerApplicationApproved: never;
  streamAboutToStart: 'showId' | 'hostName';
  streamCapOff: 'liveStreamId';
  streamStarted: 'liveStreamId' | 'hostName';
  upcomingShowComment: 'upcomingShowId';
  upcomingShowDidCreate: 'upcomingShowId' | 'hostName';
  WaveFollowersToWatchShow: 'showType' | 'showId' | 'userId';
}
export type PushType = keyof PushFields;

/** All fields are texts, and any may be missing. */
export type PayloadOf<Type extends PushType> = { type: Type } & { [Field in PushFields[Type]]?: string };
export type PushNotificationPayload = { [Type in PushType]: PayloadOf<Type> }[PushType];

export interface PushMessage {
  messageId?: string;
  /** What the system's tray shows. A message without it is counted, but never shown or opened. */
  notification?: { title?: string; body?: string };
  data?: Record<string, string | undefined>;
}

/** A table with a row for some kinds, asked by whatever text a message names as its kind. */
export const rowFor = <Row>(table: object, type: string | undefined) =>
  type && Object.hasOwn(table, type) ? (table as Record<string, Row>)[type] : undefined;
