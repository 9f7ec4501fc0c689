import { of } from 'rxjs';
import { latestAnswer$ } from '@/services/async/latestAnswer$';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

const buyerStats$ = (userId: string) =>
  latestAnswer$(() => services.userService.userApiControllerGetUserMetrics({ userId }));

/** Whom a user follows and who follows them, counted; null until it is known, and when it can't be. */
export const useBuyerStatsInfo = (userId: string | undefined) =>
  useObservable(() => (userId ? buyerStats$(userId) : of(null)), `users:${userId}:public-metrics`, null);
