import type { OrderPreview } from '@/api/models/orders';
import { timestampFromDate } from '@/services/converters/timestampFromDate';

/** Whether an order opens a parcel that later orders can join, joins such a parcel, or is shipped on its own. */
export type OpenBoxInfo =
  | { status: 'available'; type: 'kvr'; shippingFee: number }
  | { status: 'opened'; type: 'kvr'; masterOrderId?: string }
  | { status: 'unavailable'; type: 'kvr'; reason: 'sellerManagedShipping' | 'freeShipping' }
  | ({ type: 'dropship'; closeTime?: Date } & (
      | { status: 'unavailable'; reason: 'reducedFreeShipping' }
      | { status: 'opened'; freeShippingThreshold: number }
      | {
          status: 'available';
          shippingFee: number;
          freeShippingThreshold: number;
          /** How much more the buyer must spend for free shipping. */
          freeShippingDiff?: number;
        }
    ));

const partnerBox = ({ dropshipAmounts, shippingFee, openboxCloseTime }: OrderPreview): OpenBoxInfo => {
  const closeTime = openboxCloseTime ? timestampFromDate(openboxCloseTime)?.toDate() : undefined;
  const box = { type: 'dropship', closeTime } as const;
  if (!dropshipAmounts?.freeShippingThreshold)
    return { ...box, status: 'unavailable', reason: 'reducedFreeShipping' };
  const { freeShippingThreshold, qualifiedFreeShipping, freeShippingDiff } = dropshipAmounts;
  return qualifiedFreeShipping
    ? { ...box, status: 'opened', freeShippingThreshold }
    : { ...box, status: 'available', shippingFee, freeShippingThreshold, freeShippingDiff };
};

export const getOpenBoxInfo = (preview: OrderPreview): OpenBoxInfo | undefined => {
  const { shipmentShippingMethod, shipmentGroupStatus, shippingFee, masterOrderId } = preview;
  if (shipmentShippingMethod === 'pickup') return undefined;
  if (shipmentShippingMethod === 'sellerProvide')
    return { status: 'unavailable', type: 'kvr', reason: 'sellerManagedShipping' };
  const isFree = shippingFee === 0 && preview.couponDiscountShippingFeeAmount === 0;
  if (isFree && preview.kestrixShippingFeeSource)
    return { status: 'unavailable', type: 'kvr', reason: 'freeShipping' };
  if (shipmentShippingMethod === 'dropshipSupplierProvide') return partnerBox(preview);
  if (shipmentGroupStatus === 'master') return { status: 'available', type: 'kvr', shippingFee };
  if (shipmentGroupStatus === 'slave') return { status: 'opened', type: 'kvr', masterOrderId };
  return undefined;
};
