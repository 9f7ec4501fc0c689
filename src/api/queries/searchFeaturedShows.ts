export { SortOrder as SearchApiControllerSearchFeaturedShowsOrderEnum } from './SortOrder';
