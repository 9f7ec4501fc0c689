export { SortOrder as SearchApiControllerSearchLiveStreamBuyerAddressesOrderEnum } from './SortOrder';
