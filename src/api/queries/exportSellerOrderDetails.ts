export { SortOrder as SearchApiControllerExportSellerOrderDetailsOrderEnum } from './SortOrder';
