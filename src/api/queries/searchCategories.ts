export { SortOrder as SearchApiControllerSearchCategoriesOrderEnum } from './SortOrder';
