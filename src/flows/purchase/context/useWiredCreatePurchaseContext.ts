import { useCallback } from 'react';
import { firstValueFrom } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useDefaultPaymentMethod } from '@/appComponents/payment/useDefaultPaymentMethod';
import type { ShippingMode } from '@/domain/enums/shows';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { defaultAddress$ } from './defaultAddress$';
import { getCurrentShowShippingModes } from './getCurrentShowShippingModes';
import type { PurchaseContext } from './PurchaseContext';

export interface PurchaseRequest
  extends Pick<
    PurchaseContext,
    'storeId' | 'storeName' | 'listing' | 'quantity' | 'giftReceiver' | 'source' | 'pickupAddress'
  > {
  /** The id of the chosen variant. */
  variant?: string;
  isGuestCheckout?: boolean;
  preferredShippingModes?: ShippingMode[];
  activeShippingMode?: ShippingMode;
}

/** Begins a checkout with what the buyer has on file. Guests have nothing there. */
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
      ...request
    }: PurchaseRequest): Promise<PurchaseContext> => {
      const uid = isGuestCheckout ? undefined : currentUserId();
      const { listing, giftReceiver } = request;
      return {
        ...request,
        variantId: variant,
        shippingAddress: uid ? await firstValueFrom(defaultAddress$(uid)) : undefined,
        paymentMethod: uid ? paymentMethod : undefined,
        pickupAddress:
          pickupAddress ?? (show.type === 'liveShow' ? show.liveStream.pickupAddress : undefined),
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
