export { SortOrder as SearchApiControllerExportMyStoreListingsOrderEnum } from './SortOrder';
