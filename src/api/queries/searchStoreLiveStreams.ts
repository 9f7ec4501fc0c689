export { SortOrder as SearchApiControllerSearchStoreLiveStreamsOrderEnum } from './SortOrder';
