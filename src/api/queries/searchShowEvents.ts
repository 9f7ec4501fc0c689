export { SortOrder as SearchApiControllerSearchShowEventsOrderEnum } from './SortOrder';
