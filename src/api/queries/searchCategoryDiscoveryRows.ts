export { SortOrder as SearchApiControllerSearchCategoryDiscoveryRowsOrderEnum } from './SortOrder';
