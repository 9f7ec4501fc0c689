export { SortOrder as SearchApiControllerSearchSellerTagsOrderEnum } from './SortOrder';
