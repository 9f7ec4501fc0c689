import { catchError, of } from 'rxjs';
import { cloud, docDataWithId } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { useObservable } from '@/services/observables/useObservable';
import { skipForUnauthenticatedUsers } from './skipForUnauthenticatedUsers';

interface UserStats {
  followerCount?: number;
  followingCount?: number;
  referralCount?: number;
}

const failures = makeDebug('storefront', true);

const userStats$ = skipForUnauthenticatedUsers(
  (uid) =>
    docDataWithId(cloud.firestore().collection<UserStats>('userStats').doc(uid)).pipe(
      catchError((failure) => {
        failures.error('failed to get user stats: %s', failure);
        return of(null);
      }),
    ),
  null,
);

/** How many people follow the signed-in user, and the like; null while that is unknown. */
export const useUserStats = () => useObservable(userStats$, 'current-user:stats', null);
