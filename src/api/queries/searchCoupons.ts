export { SortOrder as SearchApiControllerSearchCouponsOrderEnum } from './SortOrder';
