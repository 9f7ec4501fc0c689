export { SortOrder as SearchApiControllerSearchShowEventFeaturedStoresOrderEnum } from './SortOrder';
