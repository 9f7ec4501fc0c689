export { SortOrder as SearchApiControllerSearchSellerStatsOrderEnum } from './SortOrder';
