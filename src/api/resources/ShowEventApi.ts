import type { CommentReason } from '@/api/enums/moderation';
import type { PatchShowEventRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { Patch } from '@/api/models/records';
import type {
  CreateTicketOrderRequestV2,
  PreviewTicketOrderRequest,
  SendCommentRequest,
  TicketOrderPreview,
} from '@/api/models/shows';
import { body, del, get, number, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class ShowEventApi extends resource({
  showEventApiControllerActivateShowEvent: post('/v1/show-events/{showEventId}:activate'),
  showEventApiControllerAddUserToLiveStreamCommentDenylist: post(
    '/v1/show-events/{showEventId}/blocked/{userId}',
    { addUserToShowEventCommentDenylist: body<{ reason: CommentReason }>() },
  ),
  showEventApiControllerApproveSellerApplication: post(
    '/v1/show-events/{eventId}/seller-applications/{id}:approve',
  ),
  showEventApiControllerBatchSortFeaturedShow: post('/v1/show-events/{eventId}/featured-shows:batch-sort', {
    batchSortShowEventFeaturedShows: body(),
  }),
  showEventApiControllerBatchSortShowEvents: post('/v1/show-events:batch-sort', {
    batchSortShowEventsRequest: body(),
  }),
  showEventApiControllerBatchSortShowTickets: put('/v1/show-events/{eventId}/tickets:batch-sort', {
    batchSortShowTicketsRequest: body(),
  }),
  showEventApiControllerCloseShowEvent: post('/v1/show-events/{showEventId}:close'),
  showEventApiControllerCreateSellerApplication: post('/v1/show-events/{eventId}/seller-applications', {
    createSellerApplicationsRequest: body(),
  }).json(),
  showEventApiControllerCreateSellerApplicationTemplate: post(
    '/v1/show-events/{eventId}/seller-applications-templates',
    { createSellerApplicationTemplateRequest: body() },
  ).json(),
  showEventApiControllerCreateShowEvent: post('/v1/show-events', { createShowEventRequest: body() }).json(),
  showEventApiControllerCreateShowEventTemplate: post('/v1/show-events/{eventId}/templates', {
    createShowEventTemplateDto: body(),
  }).json(),
  showEventApiControllerCreateShowTicketOrder: post('/v1/show-events/{eventId}/tickets/{ticketId}/orders', {
    createTicketOrderRequestV1: body(),
  }).json(),
  showEventApiControllerCreateShowTicketOrderV2: post('/v2/show-events/{eventId}/tickets/{ticketId}/orders', {
    createTicketOrderRequestV2: body<CreateTicketOrderRequestV2>(),
  }).json(),
  showEventApiControllerCreateShowTickets: post('/v1/show-events/{eventId}/tickets', {
    createShowTicketRequest: body(),
  }).json(),
  showEventApiControllerDeactivateShowEvent: post('/v1/show-events/{showEventId}:deactivate'),
  showEventApiControllerDeleteComment: del('/v1/show-events/{showEventId}/comments/{commentId}'),
  showEventApiControllerDeleteShowEventFeaturedShow: del(
    '/v1/show-events/{eventId}/featured-shows/{featuredShowId}',
  ),
  showEventApiControllerEditSellerApplicationTemplate: put(
    '/v1/show-events/{eventId}/seller-applications-templates/{templateId}',
    { editSellerApplicationTemplateRequest: body() },
  ),
  showEventApiControllerEditShowEvent: put('/v1/show-events/{showEventId}', {
    editShowEventRequest: body(),
  }).json(),
  showEventApiControllerEditShowEventTemplate: put('/v1/show-events/{eventId}/templates/{templateId}', {
    createShowEventTemplateDto: body(),
  }),
  showEventApiControllerEditShowTickets: put('/v1/show-events/{eventId}/tickets/{ticketId}', {
    editShowTicketRequest: body(),
  }),
  showEventApiControllerGenerateTokens: post('/v1/show-events/{showEventId}:generateTokens', {
    showEventGenerateTokenRequest: body(),
  }).json(),
  showEventApiControllerGetCommentUpvotes: get('/v1/show-events/{showEventId}/comment-upvotes', {
    sinceMinutesAgo: number,
  }).json(),
  showEventApiControllerGetMostUpvotedComment: get(
    '/v1/show-events/{showEventId}/comments:getMostUpvoted',
  ).json(),
  showEventApiControllerGetMostUpvotedCommentV2: get(
    '/v2/show-events/{showEventId}/comments:getMostUpvoted',
  ).json(),
  showEventApiControllerOpenShowEvent: post('/v1/show-events/{showEventId}:open'),
  showEventApiControllerPatchShowEvent: patch('/v1/show-events/{eventId}', {
    patchShowEventRequest: body<Patch<PatchShowEventRequestUpdateMaskEnum>>(),
  }),
  showEventApiControllerPatchShowEventFeaturedShow: patch(
    '/v1/show-events/{eventId}/featured-shows/{featuredShowId}',
    { patchShowEventFeaturedShowRequest: body() },
  ),
  showEventApiControllerPreviewShowTicketOrder: post(
    '/v1/show-events/{eventId}/tickets/{ticketId}/orders:preview',
    { previewTicketOrderRequest: body<PreviewTicketOrderRequest>() },
  ).json<TicketOrderPreview>(),
  showEventApiControllerRejectSellerApplicationStatus: post(
    '/v1/show-events/{eventId}/seller-applications/{id}:reject',
  ),
  showEventApiControllerRemoveAutoFeaturedProperty: post(
    '/v1/show-events/{eventId}/featured-shows/{featuredShowId}:removeAutoFeatured',
  ),
  showEventApiControllerSendComment: post('/v1/show-events/{showEventId}/comments/{commentId}', {
    sendCommentRequest: body<SendCommentRequest>(),
  }),
  showEventApiControllerSendShowTicketConfirmationMail: post(
    '/v1/show-events/{eventId}/ticket-orders/{ticketOrderId}:send-confirmation-mail',
  ),
  showEventApiControllerSetShowCustomization: post('/v1/show-events/{eventId}:setShowCustomization', {
    setShowCustomizationRequest: body(),
  }),
  showEventApiControllerUpvoteComment: post('/v1/show-events/{showEventId}/comments/{commentId}:upvote'),
  showEventApiControllerWaveFollowersToWatch: post('/v1/show-events/{showEventId}:waveFollowers', {
    waveFollowersToWatchRequest: body<{ followerIds: string[] }>(),
  }),
  showEventApiControllerWavedToUserEnter: post('/v1/show-events/{showEventId}:wavedToUserEnter', {
    wavedToUserEnterRequest: body<{ waverId: string }>(),
  }),
}) {}
