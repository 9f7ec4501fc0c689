import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { cloud, collectionDataWithId } from '@/services/cloud';

/** The next shows that a seller has announced, the earliest first. */
export const sellerLatestUpcomingShows$ = (uid: string, count: number) =>
  collectionDataWithId(
    cloud
      .firestore()
      .collection<UpcomingShow>('upcomingShows')
      .where('available', '==', true)
      .where('userId', '==', uid)
      .where('startsAt', '>=', cloud.Timestamp.now())
      .orderBy('startsAt', 'asc')
      .limit(count),
  );
