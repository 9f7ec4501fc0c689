import { body, del, post } from '@/api/operation';

import { resource } from '@/api/runtime';

export class StorePublicListingApi extends resource({
  storePublicListingApiControllerBatchAddStorePublicListing: post(
    '/v1/stores/{storeId}/public-listings:batch-add',
    { batchAddStorePublicListingRequest: body() },
  ),
  storePublicListingApiControllerBatchDeleteStorePublicListing: del(
    '/v1/stores/{storeId}/public-listings:batch-delete',
    { batchDeleteStorePublicListingRequest: body() },
  ),
  storePublicListingApiControllerBatchSortStorePublicListing: post(
    '/v1/stores/{storeId}/public-listings:batch-sort',
    { batchSortStorePublicListingRequest: body() },
  ),
  storePublicListingApiControllerStorePublicListingMoveToTop: post(
    '/v1/stores/{storeId}/public-listings:batch-move-to-top',
    { storePublicListingMoveToTopRequest: body() },
  ),
}) {}
