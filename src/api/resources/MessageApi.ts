import type { CommentReason } from '@/api/enums/moderation';
import type { CreateVideoMessageRequest, PatchVideoMessageRequest } from '@/api/models/messages';
import type { OrderItem } from '@/api/models/records';
import { body, del, get, patch, path, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class MessageApi extends resource({
  messageApiControllerBatchCreateThankYouMessage: post('/v1/stores/{storeId}/messages:batchThankYou', {
    batchCreateThankYouMessageRequest: body(),
  }),
  messageApiControllerCheckReviewMessageUpvoteStatus: get('/v1/messages/{messageId}:upvoteStatus').json<{
    isUpvote: boolean;
  }>(),
  messageApiControllerCreateMessageLink: post('/v1/messages/{messageId}/links', {
    createMessageLinkRequest: body(),
  }).json<{ id?: string; shortLink: string }>(),
  messageApiControllerCreateMessageReport: post('/v1/messages/{messageId}/reports', {
    createMessageReportRequest: body<{ reason: CommentReason }>(),
  }),
  messageApiControllerCreateVideoMessage: post('/v1/messages', {
    createVideoMessageRequest: body<CreateVideoMessageRequest>(),
  }).json(),
  messageApiControllerDismissMessageReports: post('/v1/messages/{messageId}/reports:dismiss'),
  messageApiControllerFeatureVideoMessage: post('/v1/messages/{messageId}:feature'),
  messageApiControllerLatestUnreviewedOrders: get('/v1/messages:latestUnreviewedOrders').json<{
    orders: OrderItem[];
  }>(),
  messageApiControllerPatchVideoMessage: patch('/v1/users/{userId}/messages/{messageId}', {
    messageId: path,
    userId: path,
    patchVideoMessageRequest: body<PatchVideoMessageRequest>(),
  }),
  messageApiControllerSendSlackReport: post('/v1/stores/{sellerId}/messages/{messageId}:report', {
    messageId: path,
    sellerId: path,
  }),
  messageApiControllerSwitchMessageToAvailable: post('/v1/messages/{messageId}:set-available'),
  messageApiControllerSwitchMessageToUnavailable: post('/v1/messages/{messageId}:set-unavailable'),
  messageApiControllerSwitchMessageToUnavailableByApp: post(
    '/v1/users/{userId}/messages/{messageId}:set-unavailable',
    { messageId: path, userId: path },
  ),
  messageApiControllerUnfeatureVideoMessage: post('/v1/messages/{messageId}:unfeature'),
  messageApiControllerUnupvoteReviewMessage: del('/v1/messages/{messageId}/upvotes').json(),
  messageApiControllerUpvoteReviewMessage: post('/v1/messages/{messageId}/upvotes').json(),
}) {}
