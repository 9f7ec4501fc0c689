export { SortOrder as SearchApiControllerSearchShipmentsOrderEnum } from './SortOrder';
