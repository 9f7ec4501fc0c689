import { body, del, get, number, oneOf, post, required, text } from '@/api/operation';
import type { HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum } from '@/api/queries/checkFeedUpvoteStatus';
import type { HomeFeedApiControllerGetHomeFeedsTypeEnum } from '@/api/queries/getHomeFeeds';
import { resource } from '@/api/runtime';

export class HomeFeedApi extends resource({
  homeFeedApiControllerAddVisitedFeed: post('/v1/visited-feeds', { addVisitedFeedRequest: body() }),
  homeFeedApiControllerCheckFeedUpvoteStatus: get('/v1/feeds/{feedId}:upvoteStatus', {
    type: required(oneOf<HomeFeedApiControllerCheckFeedUpvoteStatusTypeEnum>()),
  }).json(),
  homeFeedApiControllerGetHomeFeeds: get('/v1/home/feeds', {
    sessionId: text,
    pageSize: number,
    cursor: text,
    type: oneOf<HomeFeedApiControllerGetHomeFeedsTypeEnum>(),
  }).json(),
  homeFeedApiControllerUndoUpvoteFeed: del('/v1/feeds/{feedId}:undoUpvote', {
    undoUpvoteFeedRequest: body(),
  }).json(),
  homeFeedApiControllerUpvoteFeed: post('/v1/feed/{feedId}:upvote', { upvoteFeedRequest: body() }).json(),
}) {}
