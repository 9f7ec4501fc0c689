export { SortOrder as SearchApiControllerSearchShowEventsSellerApplicationsOrderEnum } from './SortOrder';
