import { body, del, get, patch, path, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class MessageApi extends resource({
  messageApiControllerBatchCreateThankYouMessage: post('/v1/stores/{storeId}/messages:batchThankYou', {
    batchCreateThankYouMessageRequest: body(),
  }),
  messageApiControllerCheckReviewMessageUpvoteStatus: get('/v1/messages/{messageId}:upvoteStatus').json(),
  messageApiControllerCreateMessageLink: post('/v1/messages/{messageId}/links', {
    createMessageLinkRequest: body(),
  }).json(),
  messageApiControllerCreateMessageReport: post('/v1/messages/{messageId}/reports', {
    createMessageReportRequest: body(),
  }),
  messageApiControllerCreateVideoMessage: post('/v1/messages', { createVideoMessageRequest: body() }).json(),
  messageApiControllerDismissMessageReports: post('/v1/messages/{messageId}/reports:dismiss'),
  messageApiControllerFeatureVideoMessage: post('/v1/messages/{messageId}:feature'),
  messageApiControllerLatestUnreviewedOrders: get('/v1/messages:latestUnreviewedOrders').json(),
  messageApiControllerPatchVideoMessage: patch('/v1/users/{userId}/messages/{messageId}', {
    messageId: path,
    userId: path,
    patchVideoMessageRequest: body(),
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
