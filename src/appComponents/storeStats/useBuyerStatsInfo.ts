import { of, skip } from 'rxjs';
import { isFollowing$ } from '@/appComponents/commonActions/isFollowing$';
import { latestResult$ } from '@/services/async/latestResult$';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

const buyerStats$ = (userId: string) =>
  latestResult$(
    () => services.userService.userApiControllerGetUserMetrics({ userId }),
    isFollowing$(userId).pipe(skip(1)),
  );

/** A user's numbers of followers and followings; null until they have loaded, and if that fails. */
export const useBuyerStatsInfo = (userId: string | undefined) =>
  useObservable(() => (userId ? buyerStats$(userId) : of(null)), `users:${userId}:public-metrics`, null);
