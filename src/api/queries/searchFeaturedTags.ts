export { SortOrder as SearchApiControllerSearchFeaturedTagsOrderEnum } from './SortOrder';
