import type { ListingIds } from '@/api/models/listings';
import { body, del, post } from '@/api/operation';
import { resource } from '@/api/resource';

export class StorePublicListingApi extends resource({
  storePublicListingApiControllerBatchAddStorePublicListing: post(
    '/v1/stores/{storeId}/public-listings:batch-add',
    { batchAddStorePublicListingRequest: body<ListingIds>() },
  ),
  storePublicListingApiControllerBatchDeleteStorePublicListing: del(
    '/v1/stores/{storeId}/public-listings:batch-delete',
    { batchDeleteStorePublicListingRequest: body<ListingIds>() },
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
