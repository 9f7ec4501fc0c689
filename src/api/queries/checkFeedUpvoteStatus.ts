export const HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum = {
  Live: 'LIVE',
  Replay: 'REPLAY',
  Preview: 'PREVIEW',
  Review: 'REVIEW',
  KesClip: 'KES_CLIP',
} as const;
export type HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum =
  (typeof HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum)[keyof typeof HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum];
