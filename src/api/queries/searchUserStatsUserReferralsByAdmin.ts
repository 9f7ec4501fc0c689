export { SortOrder as SearchApiControllerSearchUserStatsUserReferralsByAdminOrderEnum } from './SortOrder';
