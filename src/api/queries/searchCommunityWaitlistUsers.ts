export { SortOrder as SearchApiControllerSearchCommunityWaitlistUsersOrderEnum } from './SortOrder';
