import { map, of, skip } from 'rxjs';
import type { SellerMetrics } from '@/api/models/users';
import { isFollowing$ } from '@/appComponents/commonActions/isFollowing$';
import { latestResult$ } from '@/services/async/latestResult$';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';
import type { StoreStats } from './StoreStats';

const toStoreStats = ({
  shippingSpeedOfDayMin: min,
  shippingSpeedOfDayMax: max,
  ...numbers
}: SellerMetrics): StoreStats => ({ ...numbers, shippingSpeed: min || max ? `${min}-${max} Days` : 'N/A' });

const storeStats$ = (sellerId: string) =>
  latestResult$(
    () => services.userService.userApiControllerGetSellerMetrics({ sellerId }),
    // The number of followers then changes with a press on "Follow".
    isFollowing$(sellerId).pipe(skip(1)),
  ).pipe(map((metrics) => metrics && toStoreStats(metrics)));

/** A seller's statistics; null until they have loaded, and if that fails. */
export const useStoreStatsInfo = (sellerId: string | undefined) =>
  useObservable(
    () => (sellerId ? storeStats$(sellerId) : of(null)),
    `stores:${sellerId}:public-metrics`,
    null,
  );
