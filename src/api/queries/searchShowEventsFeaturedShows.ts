export { SortOrder as SearchApiControllerSearchShowEventsFeaturedShowsOrderEnum } from './SortOrder';
