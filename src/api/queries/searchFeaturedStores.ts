export { SortOrder as SearchApiControllerSearchFeaturedStoresOrderEnum } from './SortOrder';
