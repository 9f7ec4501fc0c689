import type { WordOf } from './WordOf';

export const FeedType = {
  Live: 'LIVE',
  Replay: 'REPLAY',
  Preview: 'PREVIEW',
  Review: 'REVIEW',
  KesClip: 'KES_CLIP',
} as const;
export type FeedType = WordOf<typeof FeedType>;
export {
  FeedType as AddVisitedFeedRequestFeedTypeEnum,
  FeedType as FeedItemFeedTypeEnum,
  FeedType as UndoUpvoteFeedRequestTypeEnum,
  FeedType as UpvoteFeedRequestTypeEnum,
  FeedType as HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum,
  FeedType as HomeFeedApiControllerGetHomeFeedsTypeEnum,
};

export const ShowType = { LiveStream: 'liveStream', UpcomingShow: 'upcomingShow' } as const;
export type ShowType = WordOf<typeof ShowType>;
export {
  ShowType as AssignBadgeRequestSourceTypeEnum,
  ShowType as MessageItemShowShowTypeEnum,
  ShowType as ShowItemShowTypeEnum,
  ShowType as SearchApiControllerSearchGiveawaysBySellerSourceEnum,
};

export const CommentType = {
  Comment: 'comment',
  UserEnter: 'userEnter',
  UserFollow: 'userFollow',
  Purchase: 'purchase',
  Share: 'share',
  Gifting: 'gifting',
  Wave: 'wave',
  WavedToUserEnter: 'wavedToUserEnter',
} as const;
export type CommentType = WordOf<typeof CommentType>;
export { CommentType as BasicCommentItemTypeEnum, CommentType as CommentItemTypeEnum };

export const ReviewEmoji = {
  RollingEyesFace: 'rolling_eyes_face',
  Sweat: 'sweat',
  Blush: 'blush',
  Smile: 'smile',
  HeartEyes: 'heart_eyes',
} as const;
export type ReviewEmoji = WordOf<typeof ReviewEmoji>;
export {
  ReviewEmoji as BatchCreateThankYouMessageRequestEmojiEnum,
  ReviewEmoji as CreateVideoMessageRequestEmojiEnum,
  ReviewEmoji as MessageItemWithIdEmojiEnum,
  ReviewEmoji as PatchVideoMessageRequestEmojiEnum,
  ReviewEmoji as ReviewFeedItemEmojiEnum,
  ReviewEmoji as TopReviewItemEmojiEnum,
};

export const CategorizedResourceItemResourceTypeEnum = {
  Store: 'STORE',
  UpcomingShow: 'UPCOMING_SHOW',
  LiveStream: 'LIVE_STREAM',
  User: 'USER',
} as const;
export type CategorizedResourceItemResourceTypeEnum = WordOf<typeof CategorizedResourceItemResourceTypeEnum>;

export const CreateFollowerSourceTypeEnum = {
  LiveStream: 'LIVE_STREAM',
  UpcomingShow: 'UPCOMING_SHOW',
} as const;
export type CreateFollowerSourceTypeEnum = WordOf<typeof CreateFollowerSourceTypeEnum>;

export const MessagePurpose = { Review: 'review', ThankYou: 'thankYou' } as const;
export type MessagePurpose = WordOf<typeof MessagePurpose>;
export {
  MessagePurpose as CreateVideoMessageRequestPurposeEnum,
  MessagePurpose as MessageItemWithIdPurposeEnum,
  MessagePurpose as SearchApiControllerSearchMessagesPurposeEnum,
  MessagePurpose as SearchApiControllerSearchSellerMessagesPurposeEnum,
};

export const GiveawayItemWithIdPrerequisitesEnum = {
  IsFollower: 'IsFollower',
  IsCustomer: 'isCustomer',
} as const;
export type GiveawayItemWithIdPrerequisitesEnum = WordOf<typeof GiveawayItemWithIdPrerequisitesEnum>;

export const GiveawayCriteria = { CommentToEnter: 'CommentToEnter', ShareToEnter: 'ShareToEnter' } as const;
export type GiveawayCriteria = WordOf<typeof GiveawayCriteria>;
export {
  GiveawayCriteria as GiveawayItemWithIdCriteriaEnum,
  GiveawayCriteria as LiveStreamCreateGiveawayItemRequestPrerequisitesEnum,
  GiveawayCriteria as LiveStreamCreateGiveawayItemRequestCriteriaEnum,
  GiveawayCriteria as UpcomingShowCreateGiveawayItemRequestPrerequisitesEnum,
  GiveawayCriteria as UpcomingShowCreateGiveawayItemRequestCriteriaEnum,
};

export const LiveStreamMode = { Normal: 'normal', Cap: 'cap' } as const;
export type LiveStreamMode = WordOf<typeof LiveStreamMode>;
export {
  LiveStreamMode as LiveStreamItemModeEnum,
  LiveStreamMode as LiveStreamItemWithIdModeEnum,
  LiveStreamMode as PatchLiveStreamRequestModeEnum,
  LiveStreamMode as SearchLiveStreamItemModeEnum,
};

export const ThankYouType = { RecipientToBuyer: 'RecipientToBuyer', SellerToBuyer: 'SellerToBuyer' } as const;
export type ThankYouType = WordOf<typeof ThankYouType>;
export {
  ThankYouType as MessageItemWithIdThankYouTypeEnum,
  ThankYouType as SearchApiControllerSearchMessagesThankYouTypeEnum,
  ThankYouType as SearchApiControllerSearchSellerMessagesThankYouTypeEnum,
};

export const PatchLiveStreamRequestSoldOutActionEnum = {
  MoveToBack: 'MoveToBack',
  RemoveFromShow: 'RemoveFromShow',
} as const;
export type PatchLiveStreamRequestSoldOutActionEnum = WordOf<typeof PatchLiveStreamRequestSoldOutActionEnum>;

export const PickWinnerRequestTypeEnum = {
  UserEnter: 'userEnter',
  UserFollow: 'userFollow',
  Purchase: 'purchase',
  Share: 'share',
} as const;
export type PickWinnerRequestTypeEnum = WordOf<typeof PickWinnerRequestTypeEnum>;

export const LiveStreamStatus = {
  Initialized: 'initialized',
  Available: 'available',
  Finished: 'finished',
  Aborted: 'aborted',
} as const;
export type LiveStreamStatus = WordOf<typeof LiveStreamStatus>;
export { LiveStreamStatus as SearchApiControllerSearchLiveStreamsStatusEnum };
