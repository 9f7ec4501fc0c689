export { SortOrder as SearchApiControllerSearchCategorizedResourcesOrderEnum } from './SortOrder';
