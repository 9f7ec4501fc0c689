import { map, type Observable } from 'rxjs';
import { CurrentShow, type CurrentShowOf } from '@/domain/show/CurrentShow';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

const DAY = 86_400_000;

export const userWatchListQuery = (uid: string, limit: number) =>
  cloud
    .firestore()
    .collection('privateProfiles')
    .doc(uid)
    .collection<{ upcomingShow: UpcomingShow }>('watchLists')
    .where('upcomingShow.startsAt', '>=', cloud.Timestamp.fromMillis(Date.now() - DAY))
    .orderBy('upcomingShow.startsAt', 'desc')
    .limit(limit);

/** Sorted by start time, the latest first. A show stays on the list until a day after its start. */
export const currentUserWatchList$ = (limit: number): Observable<CurrentShowOf<'upcomingShow'>[]> =>
  skipForUnauthenticatedUsers((uid) => collectionDataWithId(userWatchListQuery(uid, limit)), []).pipe(
    map((entries) =>
      entries.map(({ id, upcomingShow }) => CurrentShow.UpcomingShow.create({ ...upcomingShow, id })),
    ),
  );
