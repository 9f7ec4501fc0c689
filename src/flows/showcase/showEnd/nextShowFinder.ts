import { defer, map, type Observable, of, shareReplay, skip, switchMap, take } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { currentUserId } from '@/services/session/currentUserId';
import { allLiveShowICanSee, getLiveShows } from './visibleShows/liveShows';

/** The show that ends may still be listed, and so may the viewer's own: the third one is the next. */
const CANDIDATES = 3;

/** One list for the whole app, without the empty one that it begins with. */
const marketShows$ = defer(() => getLiveShows(null, CANDIDATES)).pipe(skip(1), shareReplay(1));

const isOnCamera = (show: CurrentShow) =>
  show.type === 'liveShow' && show.liveStream.primary.status?.available === true;

/** What to watch after a show: another one of its event, else the best attended. Answers once. */
export const nextShowFinder = (
  identifier: string,
  eventId?: string | null,
): Observable<CurrentShow | undefined> => {
  // Nobody is led on air in a show of their own.
  const isOther = (show: CurrentShow) =>
    showInfo(show).identifier !== identifier && showInfo(show).liveStream?.primary.userId !== currentUserId();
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
