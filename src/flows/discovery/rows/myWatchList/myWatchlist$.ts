import { combineLatest, map, type Observable, of, switchMap, timer } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { sortCurrentShowsByIsLive } from '@/domain/show/sortCurrentShows';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { currentUserId$ } from '@/services/session/currentUserId$';

export interface WatchListOptions {
  /** How long after its start a show stays on the list. */
  expireThresholdInHours?: number;
  /** If set, only the shows of this event are included. */
  eventId?: string;
}
interface WatchListEntry {
  createdAt?: unknown;
  /** A copy of the show. The server updates it when the show goes live or ends. */
  upcomingShow: UpcomingShow;
}

const HOUR = 3_600_000;
const REFRESH_TIME = 300_000;
export const kDefaultUpcomingShowExpireThresholdInHours = 24;

export const myWatchListQuery = (
  uid: string,
  expireThresholdInHours = kDefaultUpcomingShowExpireThresholdInHours,
) =>
  cloud
    .firestore()
    .collection('privateProfiles')
    .doc(uid)
    .collection<WatchListEntry>('watchLists')
    .where(
      'upcomingShow.startsAt',
      '>=',
      cloud.Timestamp.fromMillis(Date.now() - expireThresholdInHours * HOUR),
    )
    .orderBy('upcomingShow.startsAt', 'asc')
    .limit(50);

/** The signed-in user's watchlist: live shows first, then the upcoming ones. */
export const myWatchlist$ = ({
  expireThresholdInHours,
  eventId,
}: WatchListOptions = {}): Observable<CurrentShow[]> =>
  combineLatest([currentUserId$, timer(0, REFRESH_TIME)]).pipe(
    switchMap(([uid]) =>
      uid ? collectionDataWithId(myWatchListQuery(uid, expireThresholdInHours)) : of([]),
    ),
    map((entries) => {
      const waiting = entries.filter(
        ({ createdAt, upcomingShow }) =>
          createdAt &&
          !upcomingShow.historyLiveStreamIds?.length &&
          (!eventId || upcomingShow.eventId === eventId),
      );
      return sortCurrentShowsByIsLive(
        waiting.map(({ id, upcomingShow }) => CurrentShow.UpcomingShow.create({ ...upcomingShow, id })),
      );
    }),
  );
