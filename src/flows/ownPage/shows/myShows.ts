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

/** The seller's replays. If the search fails, emits those that are already shown. */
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

/** The signed-in seller's shows and store reel. Each subscription searches for the replays again. */
const myShows = (searchService: ReplaySearch, shown: CurrentShow[] = []): Shows$ =>
  combineLatest([liveShows$, upcomingShows$, storeReel$, replays$(searchService, shown)]).pipe(
    map((sources) => sources.reduce<CurrentShow[]>(joinShows, [])),
  );

/** The seller's shows in display order: live, upcoming, the store reel, and then the replays. */
export const myShowsWithDefaults$ = (searchService: ReplaySearch, initial?: CurrentShow[]): Shows$ =>
  myShows(searchService, initial).pipe(
    map((shows) => sortCurrentShowsByIsLive(sortCurrentShowsByStartTime(shows))),
    initial ? startWith(initial) : identity,
  );
