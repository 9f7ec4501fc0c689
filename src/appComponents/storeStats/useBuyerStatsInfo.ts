import { catchError, defer, of } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

const buyerStats$ = (userId: string) =>
  defer(() => services.userService.userApiControllerGetUserMetrics({ userId })).pipe(
    catchError(() => of(null)),
  );

/** Whom a user follows and who follows them, counted; null until it is known, and when it can't be. */
export const useBuyerStatsInfo = (userId: string | undefined) =>
  useObservable(() => (userId ? buyerStats$(userId) : of(null)), `users:${userId}:public-metrics`, null);
