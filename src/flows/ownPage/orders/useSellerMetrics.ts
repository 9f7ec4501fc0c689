import { catchError, defer, EMPTY, map } from 'rxjs';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** The figures of the signed-in seller's store; null until they are known. */
export const useSellerMetrics = () => {
  const { userService } = useServiceFactory();
  const sellerId = useCurrentUserId();
  return useLocalObservable(
    () =>
      defer(() => (sellerId ? userService.userApiControllerGetSellerMetrics({ sellerId }) : EMPTY)).pipe(
        map(
          ({
            productsSold,
            hoursViewed,
            revenue,
            shippingSpeedOfDayMin: min,
            shippingSpeedOfDayMax: max,
          }) => ({
            productsSold,
            hoursViewed,
            revenue,
            shippingSpeed: min || max ? `${min}-${max} Days` : 'N/A',
          }),
        ),
        catchError((failure) => {
          onErrorAlert(failure);
          return EMPTY;
        }),
      ),
    [sellerId],
    null,
  );
};

export type SellerMetric = NonNullable<ReturnType<typeof useSellerMetrics>>;
