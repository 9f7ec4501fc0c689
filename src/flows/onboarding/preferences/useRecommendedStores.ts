import { defer, map } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { useObservable } from '@/services/observables/useObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export interface RecommendedStore {
  /** Also the seller's user id. */
  id: string;
  name?: string;
  bio?: string;
  profile?: Partial<Profile>;
  /** Set while the store has a live show. */
  liveStream?: LiveStream;
  upcomingShow?: UpcomingShow;
}

const LIMIT = 20;

/** Stores that the marketplace recommends to this user; null until they have loaded. */
export const useRecommendedStores = (userId: string) => {
  const { storeService } = useServiceFactory();
  return useObservable(
    () =>
      defer(() => storeService.storeApiControllerGetRecommendStores({ limit: LIMIT })).pipe(
        map(({ stores }) =>
          stores.map(({ storeId, ...store }): RecommendedStore => ({ ...store, id: storeId })),
        ),
      ),
    `${userId}:recommended-stores`,
    null,
  );
};
