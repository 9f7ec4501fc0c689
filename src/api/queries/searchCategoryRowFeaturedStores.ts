export { SortOrder as SearchApiControllerSearchCategoryRowFeaturedStoresOrderEnum } from './SortOrder';
