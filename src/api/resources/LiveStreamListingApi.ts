import type { EditListingRequest, ListingIds, ListingRequest } from '@/api/models/listings';
import { body, del, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class LiveStreamListingApi extends resource({
  livestreamListingApiControllerAddListingsInBatch: post('/v1/live-streams/{liveStreamId}/listings:batch', {
    addListingsToLiveStreamInBatchDto: body<ListingIds>(),
  }).json(),
  livestreamListingApiControllerAddLiveStreamListing: post(
    '/v1/live-streams/{liveStreamId}/listings:importFromStoreListings',
    { addLiveStreamListingRequest: body() },
  ),
  livestreamListingApiControllerBatchRemoveLiveStreamListingDiscountPrice: post(
    '/v1/live-streams/{liveStreamId}:batch-remove-discount-price',
  ),
  livestreamListingApiControllerBatchRemoveLiveStreamListingDiscountPriceBySeller: post(
    '/v1/stores/{storeId}/live-streams/{liveStreamId}:batchRemoveDiscountPrice',
    { batchRemoveLiveStreamListingDiscountPriceRequest: body() },
  ),
  livestreamListingApiControllerBatchUpdateLiveStreamListingDiscountPrice: post(
    '/v1/live-streams/{liveStreamId}:batch-update-discount-price',
    { batchUpdateLiveStreamListingDiscountPriceRequest: body() },
  ),
  livestreamListingApiControllerBatchUpdateLiveStreamListingDiscountPriceBySeller: post(
    '/v1/stores/{storeId}/live-streams/{liveStreamId}:batchUpdateDiscountPrice',
    { batchUpdateLiveStreamListingDiscountPriceRequest: body() },
  ),
  livestreamListingApiControllerCreateLiveStreamListingBySeller: post(
    '/v1/live-streams/{liveStreamId}/listings',
    { createLiveStreamListingRequest: body<ListingRequest>() },
  ),
  livestreamListingApiControllerDeleteLiveStreamListing: del(
    '/v1/live-streams/{liveStreamId}/listings/{listingId}',
  ),
  livestreamListingApiControllerEditStoreListing: put(
    '/v1/live-streams/{liveStreamId}/listings/{listingId}',
    { editLiveStreamListingRequest: body<EditListingRequest>() },
  ),
  livestreamListingApiControllerFeatureLiveStreamListing: post(
    '/v1/live-streams/{liveStreamId}/listings/{listingId}:feature',
  ),
  livestreamListingApiControllerMoveListingToTop: post(
    '/v1/live-streams/{liveStreamId}/listings/{listingId}:moveToTop',
  ),
}) {}
