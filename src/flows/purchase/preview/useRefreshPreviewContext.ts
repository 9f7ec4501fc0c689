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

/** What an answer may change; the rest of the checkout is the buyer's. */
export type PreviewAnswer = Partial<
  Pick<PurchaseContext, 'fees' | 'coupons' | 'usableCoupons' | 'openBoxInfo' | 'error'>
>;

/** Asks for the fees of a checkout, not too often, and hands out the answer to the latest question only. */
export const useRefreshPreviewContext = (
  /** The checkout as it is now. */
  current: { readonly current: PurchaseContext },
  apply: (answer: PreviewAnswer) => void,
  { defaultSelectFirstCoupon = false }: { defaultSelectFirstCoupon?: boolean },
) => {
  const refetch = useWiredRefetchOrderInfo();
  const automatic = useStableRef(createAutomaticCoupon);
  const latest = useRef(0);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = usePersistFn(async (context: PurchaseContext) => {
    const question = ++latest.current;
    const isOvertaken = () =>
      question !== latest.current || isPurchaseContextNeedRefresh(context, current.current);
    if (lacksAddress(context)) {
      setIsRefreshing(false);
      apply({ fees: undefined, error: undefined });
      return;
    }
    setIsRefreshing(true);
    try {
      const info = await refetch(context);
      if (isOvertaken()) return;
      const answer = defaultSelectFirstCoupon ? automatic.choose(info) : info;
      // A coupon that the server was not asked about changes the total, and the checkout asks again because of it.
      const isNewCoupon = ![context, info].map(couponsOf).includes(couponsOf(answer));
      apply({ error: undefined, ...answer, fees: isNewCoupon ? undefined : answer.fees });
    } catch (error) {
      if (!isOvertaken()) apply({ error, fees: undefined });
    } finally {
      if (question === latest.current) setIsRefreshing(false);
    }
  });
  const requestRefresh = useThrottleFn(refresh, WINDOW, { leading: true, trailing: true });
  return { requestRefresh, isRefreshing, endAutomaticCoupon: automatic.end };
};
