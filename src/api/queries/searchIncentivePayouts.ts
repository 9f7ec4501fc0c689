export { SortOrder as SearchApiControllerSearchIncentivePayoutsOrderEnum } from './SortOrder';
