export { SortOrder as SearchApiControllerSearchShowEventsTicketsOrderEnum } from './SortOrder';
