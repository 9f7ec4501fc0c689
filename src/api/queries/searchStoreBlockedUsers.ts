export { SortOrder as SearchApiControllerSearchStoreBlockedUsersOrderEnum } from './SortOrder';
