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
  /** The text in the notification tray. A message without it is only logged for analytics, never shown or opened. */
  notification?: { title?: string; body?: string };
  data?: Record<string, string | undefined>;
}

/** Looks up a message's `type` in a table. The type can be any text, so inherited names must not match. */
export const rowFor = <Row>(table: object, type: string | undefined) =>
  type && Object.hasOwn(table, type) ? (table as Record<string, Row>)[type] : undefined;
