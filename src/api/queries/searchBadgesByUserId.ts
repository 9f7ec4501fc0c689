export { SortOrder as SearchApiControllerSearchBadgesByUserIdOrderEnum } from './SortOrder';
