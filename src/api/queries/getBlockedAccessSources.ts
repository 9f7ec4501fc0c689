export { SortOrder as SearchApiControllerGetBlockedAccessSourcesOrderEnum } from './SortOrder';
