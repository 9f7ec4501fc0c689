import type { CreateSendItemRequest } from '@/api/models/shows';
import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class LiveStreamSendItemApi extends resource({
  liveStreamSendItemApiControllerCancelSendItem: post(
    '/v1/live-streams/{liveStreamId}/send-items/{id}:cancel',
    { closeSendItemRequest: body() },
  ),
  liveStreamSendItemApiControllerCreateSendItem: post('/v1/live-streams/{liveStreamId}/send-items', {
    createSendItemRequest: body<CreateSendItemRequest>(),
  }).json(),
  liveStreamSendItemApiControllerRejectSendItem: post(
    '/v1/live-streams/{liveStreamId}/send-items/{id}:reject',
    { closeSendItemRequest: body() },
  ),
}) {}
