import { of } from 'rxjs';
import { latestAnswer$ } from '@/services/async/latestAnswer$';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';

const buyerStats$ = (userId: string) =>
  latestAnswer$(() => services.userService.userApiControllerGetUserMetrics({ userId }));

/** A user's numbers of followers and followings; null until they have loaded, and if that fails. */
export const useBuyerStatsInfo = (userId: string | undefined) =>
  useObservable(() => (userId ? buyerStats$(userId) : of(null)), `users:${userId}:public-metrics`, null);
