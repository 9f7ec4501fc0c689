import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class ShowEventFeaturedStoreApi extends resource({
  showEventFeaturedStoreApiControllerBatchSaveShowEventFeaturedStores: post(
    '/v1/show-events/{eventId}/featured-stores:batch-save',
    { batchShowEventFeaturedStoreRequest: body() },
  ).json(),
}) {}
