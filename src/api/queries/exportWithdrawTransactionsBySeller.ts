export { SortOrder as SearchApiControllerExportWithdrawTransactionsBySellerOrderEnum } from './SortOrder';
