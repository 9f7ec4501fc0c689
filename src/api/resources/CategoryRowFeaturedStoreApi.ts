import { body, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class CategoryRowFeaturedStoreApi extends resource({
  categoryRowFeaturedStoreApiControllerBatchSaveCategoryRowFeaturedStores: post(
    '/v1/category-rows/{categoryRowId}/featured-stores:batch',
    { batchCategoryRowFeaturedStoreRequest: body() },
  ).json(),
}) {}
