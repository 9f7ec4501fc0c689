import { boolean, get, number, paged, required, text, texts } from '@/api/operation';

import { resource } from '@/api/runtime';

export class DiscoveryApi extends resource({
  discoveryApiControllerGetCategoryEvents: get('/v1/discovery/category-events').json(),
  discoveryApiControllerGetCategoryRowLiveStreams: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/liveStreams',
  ).json(),
  discoveryApiControllerGetCategoryRowSellers: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/sellers',
  ).json(),
  discoveryApiControllerGetCategoryRowShows: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/shows',
  ).json(),
  discoveryApiControllerGetCategoryRowUpcomingShows: get(
    '/v1/discovery/category-rows/{categoryDiscoveryRowId}/upcomingShows',
  ).json(),
  discoveryApiControllerGetCategoryRows: get('/v1/discovery/category-rows').json(),
  discoveryApiControllerGetCategoryRowsDetailCount: get('/v1/discovery/category-rows:detailCount', {
    categoryRowIds: required(texts),
  }).json(),
  discoveryApiControllerGetDiscoveryFeaturedEvents: get('/v1/discovery/featured-events').json(),
  discoveryApiControllerGetDiscoveryRowShows: get('/v1/discovery/discovery-row-shows', {
    categoryRowId: text,
    eventId: text,
    excludeDiscoveryShows: boolean,
  }).json(),
  discoveryApiControllerGetDiscoveryShows: get('/v1/discovery/shows', { eventId: text }).json(),
  discoveryApiControllerGetFeaturedListings: get('/v1/discovery/featured-listings', {
    categoryRowId: text,
  }).json(),
  discoveryApiControllerGetLiveShows: get('/v1/discovery/live-shows', { categoryRowId: text }).json(),
  discoveryApiControllerGetLiveShowsByEventId: get('/v1/discovery/events/{eventId}/live-shows').json(),
  discoveryApiControllerGetRecentlyAddedShows: get('/v1/discovery/recently-added-shows').json(),
  discoveryApiControllerGetShowsByUnBundleEventId: get('/v1/discovery/events/{eventId}/shows').json(),
  discoveryApiControllerGetTopCategoryRows: get('/v2/discovery/category-rows').json(),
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
  }).json(),
  discoveryApiControllerOurPicksForYou: get('/v1/discovery/our-picks-for-you', {
    categoryRowId: text,
    eventId: text,
    limit: number,
  }).json(),
  discoveryApiControllerShowBannerProducts: get('/v1/discovery/banner-products', { eventId: text }).json(),
  discoveryApiControllerShowPageProducts: get('/v1/discovery/page-products', {
    ...paged,
    eventId: text,
  }).json(),
  discoveryApiControllerTopReviewsPage: get('/v1/discovery/top-reviews-page').json(),
  discoveryApiControllerTopReviewsRow: get('/v1/discovery/top-reviews-row', { categoryRowId: text }).json(),
}) {}
