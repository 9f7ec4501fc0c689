export { SortOrder as SearchApiControllerSearchFeaturedStoresPublicListingsOrderEnum } from './SortOrder';
