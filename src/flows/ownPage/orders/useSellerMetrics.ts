import { catchError, defer, EMPTY, type Observable, switchMap } from 'rxjs';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/**
 * The figures of the signed-in seller's store; null until they are loaded. Each value of `ordersSettled$` loads them
 * again, and says whether the orders themselves have loaded.
 */
export const useSellerMetrics = (ordersSettled$: Observable<'loaded' | 'failed'>) => {
  const { userService } = useServiceFactory();
  const sellerId = useCurrentUserId();
  const fetchMetrics = async (store: { sellerId: string }) => {
    const {
      productsSold,
      hoursViewed,
      revenue,
      shippingSpeedOfDayMin: min,
      shippingSpeedOfDayMax: max,
    } = await userService.userApiControllerGetSellerMetrics(store);
    return { productsSold, hoursViewed, revenue, shippingSpeed: min || max ? `${min}-${max} Days` : 'N/A' };
  };
  return useLocalObservable(
    () =>
      ordersSettled$.pipe(
        switchMap((orders, earlierLoads) =>
          defer(() => (sellerId ? fetchMetrics({ sellerId }) : EMPTY)).pipe(
            catchError((failure) => {
              // An alert only for the first load, and only if the list of orders doesn't show an error already.
              (earlierLoads || orders === 'failed' ? onErrorIgnore : onErrorAlert)(failure);
              return EMPTY;
            }),
          ),
        ),
      ),
    [sellerId],
    null,
  );
};

export type SellerMetric = NonNullable<ReturnType<typeof useSellerMetrics>>;
