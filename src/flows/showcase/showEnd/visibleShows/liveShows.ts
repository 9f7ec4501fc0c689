import { combineLatest, identity, map, type Observable, shareReplay, startWith } from 'rxjs';
import { isNullOrEqual } from '@/domain/basics/isNullOrEqual';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { collectionDataWithId, collectionDataWithIdWithoutCache } from '@/services/cloud';
import { combineLatestFrom } from '@/services/observables/combineLatestFrom';
import { filterWith } from '@/services/observables/filterWith';
import { followerLiveShowQuery, publicLiveShowQuery } from '@/services/shows/discoveryQueries';
import { amIFollowing, filterFollowing, filterShowsWithUserGroups, joinShows } from './showFilters';
import { sellersImFollowing } from './viewer';
import { viewerOrder } from './viewerOrder';

type Shows = Observable<CurrentShow[]>;

const shared = shareReplay<CurrentShow[]>({ bufferSize: 1, refCount: true });
const toShows = map((streams: LiveStream[]): CurrentShow[] => streams.map(CurrentShow.LiveShow.create));

/** The live shows that the viewer may see: public ones, then those only for followers of their sellers. */
export const allLiveShowICanSee = (eventId?: string | null, limit?: number): Shows => {
  // Within an event, the user groups of its shows don't count.
  const admitted = eventId ? identity<Shows> : filterShowsWithUserGroups;
  const open = collectionDataWithIdWithoutCache(publicLiveShowQuery(eventId, limit)).pipe(toShows, admitted);
  const forFollowers = collectionDataWithId(followerLiveShowQuery(eventId, limit)).pipe(
    map((streams) => streams.filter((stream) => isNullOrEqual(eventId, stream.eventId))),
    toShows,
    admitted,
    filterFollowing,
  );
  return combineLatest([open, forFollowers]).pipe(
    map(([first, second]) => joinShows(first, second).slice(0, limit)),
    shared,
  );
};

/** Leaves out event shows that are hidden from discovery, unless the viewer follows their seller. */
const filterVisibleOnHomeDiscover = filterWith(
  sellersImFollowing.pipe(
    map((followed) => (show: CurrentShow) => {
      if (show.type !== 'liveShow') return true;
      const { eventId, visibilityOfEventShowOnDiscovery } = show.liveStream;
      return !eventId || !!visibilityOfEventShowOnDiscovery || amIFollowing(followed)(show);
    }),
  ),
);

/** Sorts shows without a viewer count behind all others. */
const UNCOUNTED = 1000;

const sortShowsByViewersCount = combineLatestFrom(viewerOrder, (shows: CurrentShow[], order) => {
  const placeOf = (show: CurrentShow) => {
    if (show.type !== 'liveShow') return Number.POSITIVE_INFINITY;
    const place = order.indexOf(show.liveStream.id);
    return place < 0 ? UNCOUNTED : place;
  };
  return shows
    .map((show) => ({ show, place: placeOf(show) }))
    .sort((a, b) => (a.place === b.place ? 0 : a.place - b.place))
    .map(({ show }) => show);
});

/** The live shows that discovery may offer to the viewer, the one with the most viewers first. Empty until loaded. */
export const getLiveShows = (eventId?: string | null, limit?: number): Shows =>
  allLiveShowICanSee(eventId, limit).pipe(
    filterVisibleOnHomeDiscover,
    sortShowsByViewersCount,
    startWith([]),
    shared,
  );
