import { useCallback } from 'react';
import { firstValueFrom } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useDefaultPaymentMethod } from '@/appComponents/payment/useDefaultPaymentMethod';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { ShippingMode } from '@/domain/enums/shows';
import { defaultPaymentMethod$ } from '@/services/payment/defaultPaymentMethod$';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { checkTicketLimit } from './checkTicketLimit';
import { defaultAddress$ } from './defaultAddress$';
import { getCurrentShowShippingModes } from './getCurrentShowShippingModes';
import type { PurchaseContext } from './PurchaseContext';

export interface PurchaseRequest
  extends Pick<
    PurchaseContext,
    | 'storeId'
    | 'storeName'
    | 'listing'
    | 'quantity'
    | 'giftReceiver'
    | 'source'
    | 'pickupAddress'
    | 'sendItem'
  > {
  /** The id of the chosen variant. */
  variant?: string;
  isGuestCheckout?: boolean;
  preferredShippingModes?: ShippingMode[];
  activeShippingMode?: ShippingMode;
  coupons?: { usable?: UniversalRedeemedCoupon[]; selected?: UniversalRedeemedCoupon[] };
}

/** Returns a function that begins a checkout with the buyer's saved address and payment method. Guests have neither. */
export const useWiredCreatePurchaseContext = () => {
  const show = useCurrentShow();
  const paymentMethod = useDefaultPaymentMethod(useCurrentUserId(), false);
  return useCallback(
    async ({
      variant,
      isGuestCheckout,
      preferredShippingModes,
      activeShippingMode,
      pickupAddress,
      coupons,
      ...request
    }: PurchaseRequest): Promise<PurchaseContext> => {
      const uid = isGuestCheckout ? undefined : currentUserId();
      const { listing, giftReceiver } = request;
      await checkTicketLimit(show, listing);
      return {
        ...request,
        variantId: variant,
        coupons: coupons?.selected ?? [],
        usableCoupons: coupons?.usable ?? [],
        shippingAddress: uid ? await firstValueFrom(defaultAddress$(uid)) : undefined,
        // Right after a sign-in, the saved cards may still be loading.
        paymentMethod: uid
          ? (paymentMethod ?? (await firstValueFrom(defaultPaymentMethod$(uid, false))))
          : undefined,
        pickupAddress:
          pickupAddress ?? ((show.type === 'liveShow' && show.liveStream.pickupAddress) || undefined),
        ...getCurrentShowShippingModes(show, listing, {
          giftReceiver,
          preferredShippingModes,
          defaultActiveShippingMode: activeShippingMode,
        }),
      };
    },
    [show, paymentMethod],
  );
};
