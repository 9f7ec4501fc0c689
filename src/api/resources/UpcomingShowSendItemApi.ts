import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class UpcomingShowSendItemApi extends resource({
  upcomingShowSendItemApiControllerRejectSendItem: post(
    '/v1/upcoming-shows/{upcomingShowId}/send-items/{id}:reject',
    { upcomingShowCloseSendItemRequest: body() },
  ),
}) {}
