import { defer, map, type Observable, of, shareReplay, skip, switchMap, take } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { allLiveShowICanSee, getLiveShows } from './visibleShows/liveShows';

/** The show that ends may still be listed: the other one is the next. */
const CANDIDATES = 2;

/** One list for the whole app, without the empty one that it begins with. */
const marketShows$ = defer(() => getLiveShows(null, CANDIDATES)).pipe(skip(1), shareReplay(1));

const isOnCamera = (show: CurrentShow) =>
  show.type === 'liveShow' && show.liveStream.primary.status?.available === true;

/** What to watch after a show: another one of its event, else the best attended. Answers once. */
export const nextShowFinder = (
  identifier: string,
  eventId?: string | null,
): Observable<CurrentShow | undefined> => {
  const isOther = (show: CurrentShow) => showInfo(show).identifier !== identifier;
  const eventShows$ = eventId ? allLiveShowICanSee(eventId, CANDIDATES).pipe(take(1)) : of([]);
  return eventShows$.pipe(
    map((shows) => shows.find(isOther)),
    switchMap((next) =>
      next
        ? of(next)
        : marketShows$.pipe(
            take(1),
            map((shows) => shows.find((show) => isOther(show) && isOnCamera(show))),
          ),
    ),
  );
};
