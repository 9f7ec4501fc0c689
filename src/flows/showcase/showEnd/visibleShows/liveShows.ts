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

/** What is on air for the viewer: open shows, then those for the followers of their sellers. */
export const allLiveShowICanSee = (eventId?: string | null, limit?: number): Shows => {
  // An event decides itself who gets in.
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

/** An event may keep its shows to itself; followers of the seller see them all the same. */
const filterVisibleOnHomeDiscover = filterWith(
  sellersImFollowing.pipe(
    map((followed) => (show: CurrentShow) => {
      if (show.type !== 'liveShow') return true;
      const { eventId, visibilityOfEventShowOnDiscovery } = show.liveStream;
      return !eventId || !!visibilityOfEventShowOnDiscovery || amIFollowing(followed)(show);
    }),
  ),
);

/** Behind every show whose audience was counted. */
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

/** What discovery may offer the viewer, the best attended first. Empty until it has loaded. */
export const getLiveShows = (eventId?: string | null, limit?: number): Shows =>
  allLiveShowICanSee(eventId, limit).pipe(
    filterVisibleOnHomeDiscover,
    sortShowsByViewersCount,
    startWith([]),
    shared,
  );
