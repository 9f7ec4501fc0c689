import type { CurrentShow, CurrentShowOf } from '@/domain/show/CurrentShow';
import type { DiscoveryContentProviderOptions } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { presentableShows } from '@/flows/discovery/rows/presentableShows';
import {
  discoveryShowItemToCurrentShow,
  showSearchResultItemToAvailableShow,
} from '@/services/converters/discoveryShows';
import type { ServiceFactory } from '@/services/registry/serviceFactory';

type AvailableShow = CurrentShowOf<'liveShow' | 'upcomingShow'>;
export const isAvailableShow = (show: CurrentShow | undefined): show is AvailableShow =>
  show?.type === 'liveShow' || show?.type === 'upcomingShow';

export type AvailableShowsFilter = Pick<
  DiscoveryContentProviderOptions,
  'eventId' | 'categoryRowId' | 'blockedUserIdSet'
>;

/** `pageNo` starts at 1. All shows of an event are on its first page. */
export const fetchAvailableShows = async (
  { searchService, discoveryService }: ServiceFactory,
  { eventId, categoryRowId, blockedUserIdSet }: AvailableShowsFilter,
  { pageNo, pageSize }: { pageNo: number; pageSize: number },
) => {
  if (!eventId) {
    const { data } = await searchService.searchApiControllerSearchShows({ pageNo, pageSize, categoryRowId });
    return presentableShows(data.rows.map(showSearchResultItemToAvailableShow), blockedUserIdSet);
  }
  if (pageNo > 1) return [];
  const { data } = await discoveryService.discoveryApiControllerGetDiscoveryRowShows({
    eventId,
    excludeDiscoveryShows: false,
  });
  return presentableShows(data.map(discoveryShowItemToCurrentShow).filter(isAvailableShow), blockedUserIdSet);
};
