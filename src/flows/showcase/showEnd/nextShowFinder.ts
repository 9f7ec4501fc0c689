import { defer, map, type Observable, of, shareReplay, skip, switchMap, take } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { currentUserId } from '@/services/session/currentUserId';
import { allLiveShowICanSee, getLiveShows } from './visibleShows/liveShows';

/** The ended show and the viewer's own may still be listed, so the next show is among the first three. */
const CANDIDATES = 3;

/** One list for the whole app. Skips the empty list that `getLiveShows` emits first. */
const marketShows$ = defer(() => getLiveShows(null, CANDIDATES)).pipe(skip(1), shareReplay(1));

const isOnCamera = (show: CurrentShow) =>
  show.type === 'liveShow' && show.liveStream.primary.status?.available === true;

/** Emits the show to watch next, once: another one of the same event, or else the most watched of the candidates. */
export const nextShowFinder = (
  identifier: string,
  eventId?: string | null,
): Observable<CurrentShow | undefined> => {
  // Never the viewer's own show, as opening it could put them on air.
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
