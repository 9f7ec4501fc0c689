import { catchError, defer, map, of } from 'rxjs';
import type { SellerMetrics } from '@/api/models/users';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';
import type { StoreStats } from './StoreStats';

const toStoreStats = ({
  shippingSpeedOfDayMin: min,
  shippingSpeedOfDayMax: max,
  ...numbers
}: SellerMetrics): StoreStats => ({ ...numbers, shippingSpeed: min || max ? `${min}-${max} Days` : 'N/A' });

const storeStats$ = (sellerId: string) =>
  defer(() => services.userService.userApiControllerGetSellerMetrics({ sellerId })).pipe(
    map(toStoreStats),
    catchError(() => of(null)),
  );

/** A seller's numbers; null until they are known, and when they can't be. */
export const useStoreStatsInfo = (sellerId: string | undefined) =>
  useObservable(
    () => (sellerId ? storeStats$(sellerId) : of(null)),
    `stores:${sellerId}:public-metrics`,
    null,
  );
