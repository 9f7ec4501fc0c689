import type {
  BannerProduct,
  CategoryRow,
  DiscoveryLiveStream,
  DiscoveryShow,
  DiscoveryUpcomingShow,
  FeaturedEvent,
  NewStore,
  PickedStore,
  ShowReference,
  TopReview,
} from '@/api/models/discovery';
import type { StoreListingItem } from '@/api/models/records';
import { boolean, get, number, paged, required, text, texts } from '@/api/operation';
import { resource } from '@/api/resource';

export class DiscoveryApi extends resource({
  discoveryApiControllerGetCategoryEvents: get('/v1/discovery/category-events').json(),
  discoveryApiControllerGetCategoryRowLiveStreams: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/liveStreams',
  ).json<{ liveStreams: DiscoveryLiveStream[] }>(),
  discoveryApiControllerGetCategoryRowSellers: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/sellers',
  ).json(),
  discoveryApiControllerGetCategoryRowShows: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/shows',
  ).json(),
  discoveryApiControllerGetCategoryRowUpcomingShows: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/upcomingShows',
  ).json<{ upcomingShows: DiscoveryUpcomingShow[] }>(),
  discoveryApiControllerGetCategoryRows: get('/v1/discovery/category-rows').json<{ data: CategoryRow[] }>(),
  discoveryApiControllerGetCategoryRowsDetailCount: get('/v1/discovery/category-rows:detailCount', {
    categoryRowIds: required(texts),
  }).json(),
  discoveryApiControllerGetDiscoveryFeaturedEvents: get('/v1/discovery/featured-events').json<{
    data: FeaturedEvent[];
  }>(),
  discoveryApiControllerGetDiscoveryRowShows: get('/v1/discovery/discovery-row-shows', {
    categoryRowId: text,
    eventId: text,
    excludeDiscoveryShows: boolean,
  }).json<{ data: DiscoveryShow[] }>(),
  discoveryApiControllerGetDiscoveryShows: get('/v1/discovery/shows', { eventId: text }).json<{
    data: DiscoveryShow[];
  }>(),
  discoveryApiControllerGetFeaturedListings: get('/v1/discovery/featured-listings', {
    categoryRowId: text,
  }).json<StoreListingItem[]>(),
  discoveryApiControllerGetLiveShows: get('/v1/discovery/live-shows', { categoryRowId: text }).json<{
    data: DiscoveryShow[];
  }>(),
  discoveryApiControllerGetLiveShowsByEventId: get('/v1/discovery/events/{eventId}/live-shows').json<{
    data: DiscoveryShow[];
  }>(),
  discoveryApiControllerGetRecentlyAddedShows: get('/v1/discovery/recently-added-shows').json(),
  discoveryApiControllerGetShowsByUnBundleEventId: get('/v1/discovery/events/{eventId}/shows').json(),
  discoveryApiControllerGetTopCategoryRows: get('/v2/discovery/category-rows').json<{
    topRows: CategoryRow[];
  }>(),
  discoveryApiControllerGetUnBundleEvents: get('/v1/discovery/un-bundle-events').json(),
  discoveryApiControllerNewToZezozorEdaz: get('/v1/discovery/new-to-kestrix-live', {
    categoryRowId: text,
  }).json(),
  discoveryApiControllerNewToZezozorEdazV2: get('/v2/discovery/new-to-kestrix-live', {
    categoryRowId: text,
    pageNo: number,
    pageSize: number,
  }).json(),
  discoveryApiControllerNewToZezozorEdazV3: get('/v3/discovery/new-to-kestrix-live', {
    categoryRowId: text,
    cursor: text,
    pageSize: number,
  }).json<{ stores: NewStore[]; nextCursor?: string }>(),
  discoveryApiControllerOurPicksForYou: get('/v1/discovery/our-picks-for-you', {
    categoryRowId: text,
    eventId: text,
    limit: number,
  }).json<{ data: PickedStore[] }>(),
  discoveryApiControllerShowBannerProducts: get('/v1/discovery/banner-products', { eventId: text }).json<{
    data: BannerProduct[];
  }>(),
  discoveryApiControllerShowPageProducts: get('/v1/discovery/page-products', {
    ...paged,
    eventId: text,
  }).json<{ data: { rows: (ShowReference & { sellerId: string })[] }; total: number }>(),
  discoveryApiControllerTopReviewsPage: get('/v1/discovery/top-reviews-page').json(),
  discoveryApiControllerTopReviewsRow: get('/v1/discovery/top-reviews-row', { categoryRowId: text }).json<{
    data: TopReview[];
  }>(),
}) {}
