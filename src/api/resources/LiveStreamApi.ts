import type { CommentReason } from '@/api/enums/moderation';
import type {
  CommentUpvoters,
  CommentUpvotes,
  CreateLiveStreamRequest,
  CreateTipRequest,
  EligibleNfts,
  GenerateTokenRequest,
  JoinRequest,
  LiveStreamTokens,
  PatchLiveStreamRequest,
  PauseRequest,
  SendCommentRequest,
} from '@/api/models/shows';
import { body, del, get, number, optionalBody, patch, post, put, required, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class LiveStreamApi extends resource({
  liveStreamApiControllerActiveFeaturedShows: post('/v1/live-streams/{liveStreamId}/featuredShows:active', {
    activeFeaturedShowsRequest: body(),
  }),
  liveStreamApiControllerAddUserToLiveStreamCommentDenylist: post(
    '/v1/live-streams/{liveStreamId}/blocked/{userId}',
    { addUserToLiveStreamCommentDenylist: body<{ reason: CommentReason }>() },
  ),
  liveStreamApiControllerConnectTwoWayStream: post('/v1/live-streams/{liveStreamId}:connect-two-way-stream', {
    connectTwoWayStreamRequest: body<{ device: string }>(),
  }),
  liveStreamApiControllerCreateLiveStream: post('/v1/live-streams', {
    createLiveStreamRequest: body<CreateLiveStreamRequest>(),
  }).json<{ id: string }>(),
  liveStreamApiControllerCreateTip: post('/v1/live-streams/{liveStreamId}/tips', {
    createTipRequest: body<CreateTipRequest>(),
  }).json(),
  liveStreamApiControllerCreateTwoWayStream: post('/v1/live-streams/{liveStreamId}:create-two-way-stream', {
    createTwoWayStreamRequest: body<{ secondaryUserId: string }>(),
  }),
  liveStreamApiControllerDeleteComment: del('/v1/live-streams/{liveStreamId}/comments/{commentId}'),
  liveStreamApiControllerDisconnectWallet: post('/v1/live-streams/{liveStreamId}:disconnectWallet'),
  liveStreamApiControllerEditLiveStream: put('/v1/live-streams/{liveStreamId}:edit', {
    editLiveStreamRequest: body(),
  }),
  liveStreamApiControllerEndTwoWayStream: post('/v1/live-streams/{liveStreamId}:end-two-way-stream'),
  liveStreamApiControllerFinishLiveStream: post('/v1/live-streams/{liveStreamId}:finish'),
  liveStreamApiControllerGenerateTokens: post('/v1/live-streams/{liveStreamId}:generateTokens', {
    gatedShowPassword: text,
    generateTokenRequest: body<GenerateTokenRequest>(),
  }).json<LiveStreamTokens>(),
  liveStreamApiControllerGetCommentUpvoters: get(
    '/v1/live-streams/{liveStreamId}/comments/{commentId}/upvoters',
    { limit: required(number) },
  ).json<CommentUpvoters>(),
  liveStreamApiControllerGetCommentUpvotes: get('/v1/live-streams/{liveStreamId}/comment-upvotes', {
    sinceMinutesAgo: number,
  }).json<CommentUpvotes[]>(),
  liveStreamApiControllerGetGatedShowPassword: get(
    '/v1/live-streams/{liveStreamId}:getGatedShowPassword',
  ).text(),
  liveStreamApiControllerGetMostUpvotedComment: get(
    '/v1/live-streams/{liveStreamId}/comments:getMostUpvoted',
  ).json(),
  liveStreamApiControllerGetMostUpvotedCommentV2: get(
    '/v2/live-streams/{liveStreamId}/comments:getMostUpvoted',
  ).json(),
  liveStreamApiControllerGetNftAvatar: get('/v1/live-streams/{liveStreamId}:getAvatar').json<{
    nftImageUri?: string;
  }>(),
  liveStreamApiControllerGetNfts: get('/v1/live-streams/{liveStreamId}:getEligibleNfts', {
    address: required(text),
    signature: required(text),
    expiredAt: required(text),
  }).json<EligibleNfts>(),
  liveStreamApiControllerGetRecordingURLs: get('/v1/live-streams/{liveStreamId}:getRecordingURLs').json(),
  liveStreamApiControllerJoin: post('/v1/live-streams/{liveStreamId}:join', {
    gatedShowPassword: text,
    joinRequest: optionalBody<JoinRequest>(),
  }),
  liveStreamApiControllerPatchLiveStream: patch('/v1/live-streams/{liveStreamId}', {
    patchLiveStreamRequest: body<PatchLiveStreamRequest>(),
  }),
  liveStreamApiControllerPauseLiveStream: put('/v1/live-streams/{liveStreamId}:pause', {
    pauseRequest: optionalBody<PauseRequest>(),
  }),
  liveStreamApiControllerPreviewWrapUpEmail: post('/v1/live-streams/{liveStreamId}:preview-wrap-up-email', {
    previewLiveStreamWrapEmailRequest: body(),
  }).json(),
  liveStreamApiControllerRemoveTip: del('/v1/live-streams/{liveStreamId}/tips/{tipId}'),
  liveStreamApiControllerRemoveUserFromLiveStreamCommentDenylist: del(
    '/v1/live-streams/{liveStreamId}/blocked/{userId}',
  ),
  liveStreamApiControllerReplayLiveStreamHeartBeat: put('/v1/replay-live-streams/{liveStreamId}:ping'),
  liveStreamApiControllerResumeLiveStream: put('/v1/live-streams/{liveStreamId}:resume', {
    resumeLiveStreamRequest: optionalBody<{ device: string }>(),
  }),
  liveStreamApiControllerSendComment: post('/v1/live-streams/{liveStreamId}/comments/{commentId}', {
    sendCommentRequest: body<SendCommentRequest>(),
  }),
  liveStreamApiControllerSendNotificationToWaitlist: post(
    '/v1/live-streams/{liveStreamId}:send-notification-to-waitlist',
  ),
  liveStreamApiControllerSendWrapUpEmail: post('/v1/live-streams/{liveStreamId}:send-wrap-up-email', {
    sendWrapUpEmailRequest: body(),
  }),
  liveStreamApiControllerStartLiveStream: post('/v1/live-streams/{liveStreamId}:start'),
  liveStreamApiControllerStartWatching: post('/v1/live-streams/{liveStreamId}:startWatching', {
    startWatchRequest: body<{ deviceId: string }>(),
  }),
  liveStreamApiControllerStopWatching: post('/v1/live-streams/{liveStreamId}:stopWatching'),
  liveStreamApiControllerSwitchShowEvent: post('/v1/live-streams/{liveStreamId}:switch-show-event', {
    switchShowEventRequest: body(),
  }),
  liveStreamApiControllerSwitchUpcomingShow: post('/v1/live-streams/{liveStreamId}:switch-upcoming-show', {
    switchUpcomingShowRequest: body(),
  }),
  liveStreamApiControllerUpdateTip: put('/v1/live-streams/{liveStreamId}/tips/{tipId}', {
    updateTipRequest: body(),
  }),
  liveStreamApiControllerUpvoteComment: post('/v1/live-streams/{liveStreamId}/comments/{commentId}:upvote'),
  liveStreamApiControllerWaveFollowersToWatch: post('/v1/live-streams/{liveStreamId}:waveFollowers', {
    waveFollowersToWatchRequest: body<{ followerIds: string[] }>(),
  }),
  liveStreamApiControllerWavedToUserEnter: post('/v1/live-streams/{liveStreamId}:wavedToUserEnter', {
    wavedToUserEnterRequest: body<{ waverId: string }>(),
  }),
}) {}
