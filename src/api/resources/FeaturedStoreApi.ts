import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class FeaturedStoreApi extends resource({
  featuredStoreApiControllerBatchSaveFeaturedStores: post('/v1/featured-stores:batch-save', {
    batchFeaturedStoreRequest: body(),
  }).json(),
}) {}
