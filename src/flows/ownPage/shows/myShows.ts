import {
  catchError,
  combineLatest,
  from,
  identity,
  map,
  type Observable,
  of,
  startWith,
  switchMap,
} from 'rxjs';
import type { SearchApi } from '@/api/resources/SearchApi';
import { fromSellerWithReelOnly$ } from '@/appComponents/currentShow/fromSeller$';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { sortCurrentShowsByIsLive, sortCurrentShowsByStartTime } from '@/domain/show/sortCurrentShows';
import { joinShows } from '@/flows/showcase/showEnd/visibleShows/showFilters';
import { collectionDataWithId } from '@/services/cloud';
import { apiServerLiveStreamToLiveStream } from '@/services/converters/shows';
import { makeDebug } from '@/services/debug';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { userLiveStreamsQuery, userUpcomingShowQuery } from '@/services/shows/discoveryQueries';

type ReplaySearch = Pick<SearchApi, 'searchApiControllerSearchReplayLiveStreams'>;
type Shows$ = Observable<CurrentShow[]>;

const MOST_REPLAYS = 20;
const failures = makeDebug('storefront:home', true);

const liveShows$: Shows$ = skipForUnauthenticatedUsers(
  (uid) =>
    collectionDataWithId(userLiveStreamsQuery(uid)).pipe(
      map((streams) => streams.map(CurrentShow.LiveShow.create)),
    ),
  [],
);

const upcomingShows$: Shows$ = skipForUnauthenticatedUsers(
  (uid) =>
    collectionDataWithId(userUpcomingShowQuery(uid)).pipe(
      map((shows) => shows.map(CurrentShow.UpcomingShow.create)),
    ),
  [],
);

const storeReel$: Shows$ = currentUserProfile$.pipe(
  switchMap((profile) =>
    profile
      ? fromSellerWithReelOnly$(profile).pipe(map((reel) => (reel.store.evergreenVideo ? [reel] : [])))
      : of([]),
  ),
);

/** A failed search changes nothing: the seller's replays that are shown stay. */
const replays$ = (searchService: ReplaySearch, shown: CurrentShow[]): Shows$ =>
  skipForUnauthenticatedUsers((userId) => {
    const search = searchService.searchApiControllerSearchReplayLiveStreams({
      userId,
      pageNo: 1,
      pageSize: MOST_REPLAYS,
      sortBy: 'createdAt',
    });
    return from(search).pipe(
      map(({ data }) => data.rows.map(apiServerLiveStreamToLiveStream).map(CurrentShow.Replay.create)),
      catchError((failure) => {
        failures.error('error load my replays %s', failure);
        return of(
          shown.filter((show) => show.type === 'replay' && show.liveStream.primary.userId === userId),
        );
      }),
    );
  }, []);

/** All that the signed-in seller has to show; each subscription searches the replays anew. */
const myShows = (searchService: ReplaySearch, shown: CurrentShow[] = []): Shows$ =>
  combineLatest([liveShows$, upcomingShows$, storeReel$, replays$(searchService, shown)]).pipe(
    map((sources) => sources.reduce<CurrentShow[]>(joinShows, [])),
  );

/** What is on air, what comes next, the reel, and then the replays. */
export const myShowsWithDefaults$ = (searchService: ReplaySearch, initial?: CurrentShow[]): Shows$ =>
  myShows(searchService, initial).pipe(
    map((shows) => sortCurrentShowsByIsLive(sortCurrentShowsByStartTime(shows))),
    initial ? startWith(initial) : identity,
  );
