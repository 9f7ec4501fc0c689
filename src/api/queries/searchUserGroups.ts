export { SortOrder as SearchApiControllerSearchUserGroupsOrderEnum } from './SortOrder';
