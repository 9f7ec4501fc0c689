export { SortOrder as SearchApiControllerSearchUserDetailsOrderEnum } from './SortOrder';
