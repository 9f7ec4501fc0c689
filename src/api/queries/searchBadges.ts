export { SortOrder as SearchApiControllerSearchBadgesOrderEnum } from './SortOrder';
