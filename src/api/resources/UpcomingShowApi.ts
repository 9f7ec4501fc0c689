import type { CommentReason } from '@/api/enums/moderation';
import type { PatchUpcomingShowDtoUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import type {
  CommentUpvoters,
  CommentUpvotes,
  CreateTipRequest,
  CreateUpcomingShowBySellerDto,
  MostUpvotedComment,
  SendCommentRequest,
  ShowMessageTokens,
} from '@/api/models/shows';
import { body, del, get, number, patch, post, put, required } from '@/api/operation';
import { resource } from '@/api/resource';

export class UpcomingShowApi extends resource({
  upcomingShowApiControllerAddUserToUpcomingShowCommentDenylist: post(
    '/v1/upcoming-shows/{upcomingShowId}/blocked/{userId}',
    { addUserToUpcomingShowCommentDenylist: body<{ reason: CommentReason }>() },
  ),
  upcomingShowApiControllerCreateTip: post('/v1/upcoming-shows/{upcomingShowId}/tips', {
    createTipRequest: body<CreateTipRequest>(),
  }).json(),
  upcomingShowApiControllerCreateUpcomingShow: post('/v1/upcoming-shows/{upcomingShowId}', {
    createUpcomingShowDto: body(),
  }).json(),
  upcomingShowApiControllerCreateUpcomingShowBySeller: post('/v1/stores/{sellerId}/upcoming-shows', {
    createUpcomingShowBySellerDto: body<CreateUpcomingShowBySellerDto>(),
  }).json<{ id: string }>(),
  upcomingShowApiControllerCreateViewer: post('/v1/upcoming-shows/{upcomingShowId}/viewers'),
  upcomingShowApiControllerDeleteComment: del('/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}'),
  upcomingShowApiControllerDeleteUpcomingShow: del('/v1/upcoming-shows/{upcomingShowId}'),
  upcomingShowApiControllerGenerateTokens: post('/v1/upcoming-shows/{upcomingShowId}:generateTokens', {
    upcomingShowGenerateTokenRequest: body<{ deviceId: string }>(),
  }).json<ShowMessageTokens>(),
  upcomingShowApiControllerGetCommentUpvoters: get(
    '/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}/upvoters',
    { limit: required(number) },
  ).json<CommentUpvoters>(),
  upcomingShowApiControllerGetCommentUpvotes: get('/v1/upcoming-shows/{upcomingShowId}/comment-upvotes', {
    sinceMinutesAgo: number,
  }).json<CommentUpvotes[]>(),
  upcomingShowApiControllerGetMostUpvotedComment: get(
    '/v1/upcoming-shows/{upcomingShowId}/comments:getMostUpvoted',
  ).json<MostUpvotedComment>(),
  upcomingShowApiControllerGetMostUpvotedCommentV2: get(
    '/v2/upcoming-shows/{upcomingShowId}/comments:getMostUpvoted',
  ).json(),
  upcomingShowApiControllerPatchUpcomingShow: patch('/v1/upcoming-shows/{upcomingShowId}', {
    patchUpcomingShowDto: body<Patch<PatchUpcomingShowDtoUpdateMaskEnum>>(),
  }),
  upcomingShowApiControllerRemoveTip: del('/v1/upcoming-shows/{upcomingShowId}/tips/{tipId}'),
  upcomingShowApiControllerRemoveUserFromUpcomingShowCommentDenylist: del(
    '/v1/upcoming-shows/{upcomingShowId}/blocked/{userId}',
  ),
  upcomingShowApiControllerSendComment: post('/v1/upcoming-shows/{upcomingShowId}/comments/{commentId}', {
    sendCommentRequest: body<SendCommentRequest>(),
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
    waveFollowersToWatchRequest: body<{ followerIds: string[] }>(),
  }),
  upcomingShowApiControllerWavedToUserEnter: post('/v1/upcoming-shows/{upcomingShowId}:wavedToUserEnter', {
    wavedToUserEnterRequest: body<{ waverId: string }>(),
  }),
}) {}
