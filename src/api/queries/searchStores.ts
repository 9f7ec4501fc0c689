export { SortOrder as SearchApiControllerSearchStoresOrderEnum } from './SortOrder';
