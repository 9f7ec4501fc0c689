import { handleLater } from '@backend/functions/handleLater';
import { labelOf, trackingRecordOf } from '@backend/handlers/orders/shippingLabel';
import {
  completeGroup,
  getOrder,
  type StoredOrder,
  updateGroup,
} from '@backend/handlers/orders/storedOrders';
import type { Hub } from '@backend/hub/hub';
import { pushOrderStatus, pushReviewReminder } from '@backend/pushes/orderPushes';
import { asapScheduler, observeOn } from 'rxjs';
import { GiftingStatus } from '@/api/enums/orderStatuses';
import { OrderStatus } from '@/domain/enums/orders';

/** In ms. Time until a parcel is packed. Until then, further orders can join it. */
export const TIME_TO_PACK = 120_000;
export const TIME_TO_ARRIVE = 30_000;

const orderPath = /^orders\/(?<id>[^/]+)$/;

/** Orders that have joined a parcel travel with its first order. A gift has no address until it is accepted. */
const isToBeSent = (order: StoredOrder | undefined): order is StoredOrder =>
  order?.status === OrderStatus.Created &&
  order.shippingMethod !== 'pickup' &&
  !order.masterOrderId &&
  (!order.gifting || order.gifting.status === GiftingStatus.Accepted);

/**
 * Packs and delivers parcels, as the local backend has no seller's dashboard and no carriers. A parcel gets its label
 * after a while, or waits for the tracking number if the seller ships it on their own, and arrives soon after.
 * Seeded orders stay as they are until somebody changes them.
 */
export const carryParcels = (hub: Hub, address: string) => {
  const { documents } = hub;

  const follow = (id: string) => {
    const order = getOrder(documents, id);
    if (!isToBeSent(order)) return;
    const parcel = `parcels/${id}`;
    const status = order.sellerTrackingInfo || order.shipment ? 'sent' : 'packing';
    if (status === 'packing' && order.shippingMethod === 'sellerProvide') return;
    if (documents.get(parcel)?.status === status) return;
    documents.set(parcel, { status });
    if (status === 'sent') pushOrderStatus(hub, order, 'It is on its way.');
  };
  documents.commits$.pipe(observeOn(asapScheduler)).subscribe((paths) => {
    for (const path of paths) {
      const id = orderPath.exec(path)?.groups?.id;
      if (id) follow(id);
    }
  });

  const after = (status: string, delay: number, step: (order: StoredOrder) => void) =>
    handleLater(hub, {
      collection: 'parcels',
      status,
      delay,
      handle: (id) => {
        const order = getOrder(documents, id);
        documents.delete(`parcels/${id}`);
        if (isToBeSent(order)) step(order);
      },
    });

  after('packing', TIME_TO_PACK, (order) => {
    const label = labelOf((path) => address + path, Number(order.orderNumber));
    documents.add(`orders/${order.id}/trackingRecords`, trackingRecordOf(label));
    updateGroup(documents, order, label);
  });
  after('sent', TIME_TO_ARRIVE, (order) => {
    completeGroup(documents, order);
    pushReviewReminder(hub, order);
  });
};
