export { SortOrder as SearchApiControllerSearchUserGroupsUsersOrderEnum } from './SortOrder';
