export { SortOrder as SearchApiControllerSearchAppSellerApplicationsOrderEnum } from './SortOrder';
