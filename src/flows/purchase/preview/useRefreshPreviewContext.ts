import { useRef, useState } from 'react';
import { ShippingMode } from '@/domain/enums/shows';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useWiredRefetchOrderInfo } from '@/flows/purchase/fees/useWiredRefetchOrderInfo';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useThrottleFn } from '@/services/async/useThrottleFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { createAutomaticCoupon } from './automaticCoupon';
import { couponsOf, isPurchaseContextNeedRefresh } from './isPurchaseContextNeedRefresh';

const WINDOW = 300;

const lacksAddress = (context: PurchaseContext) =>
  context.activeShippingMode === ShippingMode.Pickup
    ? !context.pickupAddress
    : !context.giftReceiver && context.listing.requireShipping && !context.shippingAddress;

/** The parts of a checkout that a response can change. The rest may hold newer choices of the buyer. */
export type PreviewResult = Partial<
  Pick<PurchaseContext, 'fees' | 'coupons' | 'usableCoupons' | 'openBoxInfo' | 'error'>
>;

/** Fetches the fees of a checkout, throttled, and applies only the response to the latest request. */
export const useRefreshPreviewContext = (
  /** The checkout as it is now. */
  current: { readonly current: PurchaseContext },
  apply: (result: PreviewResult) => void,
  { defaultSelectFirstCoupon = false }: { defaultSelectFirstCoupon?: boolean },
) => {
  const refetch = useWiredRefetchOrderInfo();
  const automatic = useStableRef(createAutomaticCoupon);
  const latest = useRef(0);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = usePersistFn(async (context: PurchaseContext) => {
    const requestId = ++latest.current;
    const isOvertaken = () =>
      requestId !== latest.current || isPurchaseContextNeedRefresh(context, current.current);
    if (lacksAddress(context)) {
      setIsRefreshing(false);
      apply({ fees: undefined, error: undefined });
      return;
    }
    setIsRefreshing(true);
    try {
      const info = await refetch(context);
      if (isOvertaken()) return;
      const result = defaultSelectFirstCoupon ? automatic.choose(info) : info;
      // These fees don't include a coupon that was selected automatically just now: it triggers another request.
      const isNewCoupon = ![context, info].map(couponsOf).includes(couponsOf(result));
      apply({ error: undefined, ...result, fees: isNewCoupon ? undefined : result.fees });
    } catch (error) {
      if (!isOvertaken()) apply({ error, fees: undefined });
    } finally {
      if (requestId === latest.current) setIsRefreshing(false);
    }
  });
  const requestRefresh = useThrottleFn(refresh, WINDOW, { leading: true, trailing: true });
  return { requestRefresh, isRefreshing, endAutomaticCoupon: automatic.end };
};
