import { ShippingMode } from '@/domain/enums/shows';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';

type Priced = Pick<
  PurchaseContext,
  'activeShippingMode' | 'pickupAddress' | 'shippingAddress' | 'coupons' | 'listing' | 'giftReceiver'
>;

export const couponsOf = ({ coupons }: Pick<Priced, 'coupons'>) => coupons.map(({ id }) => id).join('/');

/** Whether a change of the checkout requires new fees. Another card, for example, doesn't. */
export const isPurchaseContextNeedRefresh = (previous: Priced, next: Priced) => {
  if (previous.activeShippingMode !== next.activeShippingMode) return true;
  const isMoved =
    previous.activeShippingMode === ShippingMode.Pickup
      ? previous.pickupAddress?.id !== next.pickupAddress?.id
      : previous.shippingAddress?.compareHash !== next.shippingAddress?.compareHash;
  return isMoved || couponsOf(previous) !== couponsOf(next);
};
