import { getOrder, isUnansweredGift, UNANSWERED_GIFT } from '@backend/handlers/orders/storedOrders';
import type { CloudFunction } from '@backend/hub/session';
import { OrderStatus } from '@/domain/enums/orders';
import { CloudError } from '@/wire/cloudError';
import { isMap } from '@/wire/values';

const textIn = (data: unknown, field: string) => {
  const value = isMap(data) ? data[field] : undefined;
  return typeof value === 'string' ? value.trim() : '';
};

/** Stores the tracking number of a parcel that the seller ships on their own, in place of the previous one. */
const addSellerTracking: CloudFunction = (data, caller, { documents }) => {
  if (!caller) throw new CloudError('unauthenticated', 'Please sign in first.');
  const order = getOrder(documents, textIn(data, 'orderId'));
  if (order?.sellerId !== caller.uid)
    throw new CloudError('permission-denied', 'Only the seller can do this.');
  if (order.shippingMethod !== 'sellerProvide' || order.status === OrderStatus.Canceled)
    throw new CloudError('failed-precondition', 'This order is not yours to ship.');
  if (isUnansweredGift(order)) throw new CloudError('failed-precondition', UNANSWERED_GIFT);
  const [trackingInfo, trackingURL] = [textIn(data, 'trackingInfo'), textIn(data, 'trackingURL')];
  if (!trackingInfo || !trackingURL)
    throw new CloudError('invalid-argument', 'Please enter a tracking number and a tracking URL.');

  documents.update(`orders/${order.id}`, { sellerTrackingInfo: { trackingInfo, trackingURL } });
  documents.set(`orders/${order.id}/trackingRecords/seller`, {
    trackingNumber: trackingInfo,
    trackingUrlProvider: trackingURL,
    isRemoved: false,
  });
};

export const trackingFunctions: Record<string, CloudFunction> = {
  'order-addSellerTracking': addSellerTracking,
};
