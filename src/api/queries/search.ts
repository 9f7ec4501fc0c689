export { SortOrder as SearchApiControllerSearchOrderEnum } from './SortOrder';
