export { SortOrder as SearchApiControllerSearchCampaignsOrderEnum } from './SortOrder';
