import { useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { Listing } from '@/domain/listing/Listing';
import { showInfo } from '@/domain/show/showInfo';
import type { SendItemFees } from '@/flows/showcase/sendItem/SendItemParams';
import { useObservable } from '@/services/observables/useObservable';
import { getShippingFee } from '@/services/shows/getShippingFee';

interface Item {
  listing: Listing;
  variantId: string | undefined;
  quantity: number;
  sellerId: string;
  eventId: string | undefined;
  sendAsGift?: boolean;
}

/** The price and shipping fee of the item, and which of them the receiver pays: neither, if it is a gift. */
export const useFeeFeature = ({ listing, variantId, quantity, sellerId, eventId, sendAsGift }: Item) => {
  const { identifier } = showInfo(useCurrentShow());
  const shippingFee =
    useObservable(
      getShippingFee(listing, sellerId, undefined, eventId),
      `shippingFee-inShow-${identifier}-forListing-${listing.id}`,
      null,
    ) ?? undefined;
  const subtotal = (getVariantCurrentPrice(listing, variantId) ?? 0) * quantity;
  const [paysSubtotal, setShouldPaySubtotal] = useState(true);
  const [paysShippingFee, setShouldPayShippingFee] = useState(true);
  const shouldPaySubtotal = paysSubtotal && !sendAsGift;
  const shouldPayShippingFee = paysShippingFee && !sendAsGift;
  return {
    subtotal,
    shippingFee,
    shouldPaySubtotal,
    shouldPayShippingFee,
    setShouldPaySubtotal,
    setShouldPayShippingFee,
    due: feesDue(shouldPaySubtotal ? subtotal : 0, shouldPayShippingFee ? shippingFee : 0),
  };
};
export type FeeFeature = ReturnType<typeof useFeeFeature>;

const feesDue = (subtotal: number, shippingFee: number | undefined): SendItemFees => ({
  subtotal,
  shippingFee,
  total: shippingFee === undefined ? undefined : subtotal + shippingFee,
});
