import { catchError, EMPTY, map, type Observable } from 'rxjs';
import { ShowPermission } from '@/domain/enums/shows';
import { type AnyShow, liveStreamToAnyShow, upcomingShowToAnyShow } from '@/domain/show/AnyShow';
import { collectionDataWithId } from '@/services/cloud';
import { currentUserId } from '@/services/session/currentUserId';
import { userLiveStreamsQuery, userUpcomingShowQuery } from '@/services/shows/discoveryQueries';

/** Completes a source that fails: its last value stays, and the other sources go on. */
export const endOnFailure = <Value>(source$: Observable<Value>) =>
  source$.pipe(
    catchError((failure) => {
      // biome-ignore lint/suspicious/noConsole: the rest of the profile is still worth showing
      console.error(failure);
      return EMPTY;
    }),
  );

/** Only the seller sees practice shows, which have the permission `None`. */
const isShownOf =
  (sellerId: string) =>
  ({ permission }: { permission: ShowPermission }) =>
    permission !== ShowPermission.None || currentUserId() === sellerId;

export const sellerLiveShows$ = (sellerId: string): Observable<AnyShow[]> =>
  collectionDataWithId(userLiveStreamsQuery(sellerId).where('primary.status.initialized', '==', true)).pipe(
    map((shows) => shows.filter(isShownOf(sellerId)).map(liveStreamToAnyShow)),
    endOnFailure,
  );

export const sellerUpcomingShows$ = (sellerId: string): Observable<AnyShow[]> =>
  collectionDataWithId(userUpcomingShowQuery(sellerId, true)).pipe(
    map((shows) => shows.filter(isShownOf(sellerId)).map(upcomingShowToAnyShow)),
    endOnFailure,
  );
