export { SortOrder as SearchApiControllerSearchUserStatsUserReferralsOrderEnum } from './SortOrder';
