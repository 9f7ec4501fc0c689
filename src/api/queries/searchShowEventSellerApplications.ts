export { SortOrder as SearchApiControllerSearchShowEventSellerApplicationsOrderEnum } from './SortOrder';
