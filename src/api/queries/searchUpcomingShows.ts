export { SortOrder as SearchApiControllerSearchUpcomingShowsOrderEnum } from './SortOrder';
