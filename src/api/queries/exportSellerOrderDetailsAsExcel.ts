export { SortOrder as SearchApiControllerExportSellerOrderDetailsAsExcelOrderEnum } from './SortOrder';
