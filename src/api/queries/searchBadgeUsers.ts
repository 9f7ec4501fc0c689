export { SortOrder as SearchApiControllerSearchBadgeUsersOrderEnum } from './SortOrder';
