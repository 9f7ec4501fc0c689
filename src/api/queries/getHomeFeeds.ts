export const HomeFeedApiControllerGetHomeFeedsTypeEnum = {
  Live: 'LIVE',
  Replay: 'REPLAY',
  Preview: 'PREVIEW',
  Review: 'REVIEW',
  KesClip: 'KES_CLIP',
} as const;
export type HomeFeedApiControllerGetHomeFeedsTypeEnum =
  (typeof HomeFeedApiControllerGetHomeFeedsTypeEnum)[keyof typeof HomeFeedApiControllerGetHomeFeedsTypeEnum];
