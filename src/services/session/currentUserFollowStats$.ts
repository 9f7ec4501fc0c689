import { map, shareReplay } from 'rxjs';
import { cloud, docDataWithIdOrNull } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from './skipForUnauthenticatedUsers';

interface FollowCounts {
  followerCount?: number;
  followingCount?: number;
}

/** How many people follow the signed-in user, and how many the user follows; null while that is unknown. */
export const currentUserFollowStats$ = skipForUnauthenticatedUsers(
  (uid) => docDataWithIdOrNull(cloud.firestore().collection<FollowCounts>('userStats').doc(uid)),
  null,
).pipe(
  map((stats) => stats && { follower: stats.followerCount, following: stats.followingCount }),
  shareReplay({ bufferSize: 1, refCount: true }),
);
