export { SortOrder as SearchApiControllerSearchSellerOrderDetailsOrderEnum } from './SortOrder';
