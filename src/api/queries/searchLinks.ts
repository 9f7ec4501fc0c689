export { SortOrder as SearchApiControllerSearchLinksOrderEnum } from './SortOrder';
