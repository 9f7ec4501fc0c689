import type { EditListingRequest, ListingRequest, PatchStoreListingRequest } from '@/api/models/listings';
import { body, del, patch, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class StoreListingApi extends resource({
  storeListingApiControllerBatchRemoveListingDiscountPrice: post(
    '/v1/stores/{storeId}:batchRemoveDiscountPrice',
  ),
  storeListingApiControllerBatchRemoveListingDiscountPriceV2: post(
    '/v2/stores/{storeId}:batchRemoveDiscountPrice',
    { batchRemoveListingDiscountPriceRequestV2: body() },
  ),
  storeListingApiControllerBatchUpdateListingDiscountPrice: post(
    '/v1/stores/{storeId}:batchUpdateDiscountPrice',
    { batchUpdateListingDiscountPriceRequest: body() },
  ),
  storeListingApiControllerBatchUpdateListingDiscountPriceV2: post(
    '/v2/stores/{storeId}:batchUpdateDiscountPrice',
    { batchUpdateListingDiscountPriceRequestV2: body() },
  ),
  storeListingApiControllerCreateStoreListing: post('/v1/stores/{storeId}/listings', {
    createStoreListingRequest: body<ListingRequest>(),
  }).json<{ id: string }>(),
  storeListingApiControllerCreateStoreListingRating: post(
    '/v1/stores/{storeId}/listings/{listingId}/ratings',
    { storeListingRatingRequest: body<{ score: number }>() },
  ).json(),
  storeListingApiControllerDeleteStoreListing: del('/v1/stores/{storeId}/listings/{listingId}'),
  storeListingApiControllerEditStoreListing: put('/v1/stores/{storeId}/listings/{listingId}', {
    editStoreListingRequest: body<EditListingRequest>(),
  }),
  storeListingApiControllerImportStoreListings: post('/v1/stores/{storeId}/listings:import', {
    importStoreListing: body(),
  }),
  storeListingApiControllerPatchStoreListing: patch('/v1/stores/{storeId}/listings/{listingId}', {
    patchStoreListingRequest: body<PatchStoreListingRequest>(),
  }),
  storeListingApiControllerRestockAllocateStoreListing: post(
    '/v1/stores/{storeId}/listings/{listingId}/allocations:restock',
  ),
  storeListingApiControllerStartAllocateStoreListing: post(
    '/v1/stores/{storeId}/listings/{listingId}/allocations:allocate',
  ),
}) {}
