import type { FeedType } from '@/api/enums/shows';
import type { HomeFeedPage } from '@/api/models/feeds';
import { body, del, get, number, oneOf, post, required, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class HomeFeedApi extends resource({
  homeFeedApiControllerAddVisitedFeed: post('/v1/visited-feeds', {
    addVisitedFeedRequest: body<{ feedId: string; feedType: FeedType; sessionId?: string }>(),
  }),
  homeFeedApiControllerCheckFeedUpvoteStatus: get('/v1/feeds/{feedId}:upvoteStatus', {
    type: required(oneOf<FeedType>()),
  }).json(),
  homeFeedApiControllerGetHomeFeeds: get('/v1/home/feeds', {
    sessionId: text,
    pageSize: number,
    cursor: text,
    type: oneOf<FeedType>(),
  }).json<HomeFeedPage>(),
  homeFeedApiControllerUndoUpvoteFeed: del('/v1/feeds/{feedId}:undoUpvote', {
    undoUpvoteFeedRequest: body<{ type: FeedType }>(),
  }).json(),
  homeFeedApiControllerUpvoteFeed: post('/v1/feed/{feedId}:upvote', {
    upvoteFeedRequest: body<{ type: FeedType }>(),
  }).json(),
}) {}
