import { body, del, get, number, patch, post, put, required } from '@/api/operation';

import { resource } from '@/api/runtime';

export class UpcomingShowApi extends resource({
  upcomingShowApiControllerAddUserToUpcomingShowCommentDenylist: post(
    '/v1/upcoming-shows/{upcomingShowId}/blocked/{userId}',
    { addUserToUpcomingShowCommentDenylist: body() },
  ),
  upcomingShowApiControllerCreateTip: post('/v1/upcoming-shows/{upcomingShowId}/tips', {
    createTipRequest: body(),
  }).json(),
  upcomingShowApiControllerCreateUpcomingShow: post('/v1/upcoming-shows/{upcomingShowId}', {
    createUpcomingShowDto: body(),
  }).json(),
  upcomingShowApiControllerCreateUpcomingShowBySeller: post('/v1/stores/{sellerId}/upcoming-shows', {
    createUpcomingShowBySellerDto: body(),
  }).json(),
  upcomingShowApiControllerCreateViewer: post('/v1/upcoming-shows/{upcomingShowId}/viewers'),
  upcomingShowApiControllerDeleteComment: del('/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}'),
  upcomingShowApiControllerDeleteUpcomingShow: del('/v1/upcoming-shows/{upcomingShowId}'),
  upcomingShowApiControllerGenerateTokens: post('/v1/upcoming-shows/{upcomingShowId}:generateTokens', {
    upcomingShowGenerateTokenRequest: body(),
  }).json(),
  upcomingShowApiControllerGetCommentUpvoters: get(
    '/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}/upvoters',
    { limit: required(number) },
  ).json(),
  upcomingShowApiControllerGetCommentUpvotes: get('/v1/upcoming-shows/{upcomingShowId}/comment-upvotes', {
    sinceMinutesAgo: number,
  }).json(),
  upcomingShowApiControllerGetMostUpvotedComment: get(
    '/v1/upcoming-shows/{upcomingShowId}/comments:getMostUpvoted',
  ).json(),
  upcomingShowApiControllerGetMostUpvotedCommentV2: get(
    '/v2/upcoming-shows/{upcomingShowId}/comments:getMostUpvoted',
  ).json(),
  upcomingShowApiControllerPatchUpcomingShow: patch('/v1/upcoming-shows/{upcomingShowId}', {
    patchUpcomingShowDto: body(),
  }),
  upcomingShowApiControllerRemoveTip: del('/v1/upcoming-shows/{upcomingShowId}/tips/{tipId}'),
  upcomingShowApiControllerRemoveUserFromUpcomingShowCommentDenylist: del(
    '/v1/upcoming-shows/{upcomingShowId}/blocked/{userId}',
  ),
  upcomingShowApiControllerSendComment: post('/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}', {
    sendCommentRequest: body(),
  }),
  upcomingShowApiControllerUpdateTip: put('/v1/upcoming-shows/{upcomingShowId}/tips/{tipId}', {
    updateTipRequest: body(),
  }),
  upcomingShowApiControllerUpdateUpcomingShow: put('/v1/upcoming-shows/{upcomingShowId}', {
    updateUpcomingShowDto: body(),
  }).json(),
  upcomingShowApiControllerUpvoteComment: post(
    '/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}:upvote',
  ),
  upcomingShowApiControllerWaveFollowersToWatch: post('/v1/upcoming-shows/{upcomingShowId}:waveFollowers', {
    waveFollowersToWatchRequest: body(),
  }),
  upcomingShowApiControllerWavedToUserEnter: post('/v1/upcoming-shows/{upcomingShowId}:wavedToUserEnter', {
    wavedToUserEnterRequest: body(),
  }),
}) {}
