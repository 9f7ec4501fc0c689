export { SortOrder as SearchApiControllerSearchCategoryDiscoveryRowCategorizedResourcesOrderEnum } from './SortOrder';
