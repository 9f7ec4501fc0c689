import { shareReplay } from 'rxjs';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/** How long after its planned start a show is still offered, in ms. */
const GRACE = 3_600_000;

/** The signed-in seller's next five upcoming shows, the earliest first. */
export const myNextUpcomingShows = skipForUnauthenticatedUsers(
  (uid) =>
    collectionDataWithId(
      cloud
        .firestore()
        .collection<UpcomingShow>('upcomingShows')
        .where('userId', '==', uid)
        .where('startsAt', '>=', cloud.Timestamp.fromMillis(Date.now() - GRACE))
        .orderBy('startsAt', 'asc')
        .limit(5),
    ),
  [],
).pipe(shareReplay({ bufferSize: 1, refCount: true }));
