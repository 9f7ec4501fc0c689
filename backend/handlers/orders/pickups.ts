import type { Account, Documents } from '@backend/market';
import { pushOrderStatus, pushReviewReminder } from '@backend/pushes/orderPushes';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { OrderPickupStatus, OrderStatus } from '@/domain/enums/orders';
import { completeGroup, findSoldOrder, isUnansweredGift, UNANSWERED_GIFT, updateGroup } from './storedOrders';

const { Open, New, Processing, Packed, Completed } = OrderPickupStatus;
const steps: OrderPickupStatus[] = [Open, New, Processing, Packed, Completed];

const findPickup = (documents: Documents, me: Account | null, orderId: string) => {
  const order = findSoldOrder(documents, me, orderId);
  const { pickupStatus } = order;
  if (!pickupStatus) return refuse('FAILED_PRECONDITION', 'This order is not picked up.');
  if (order.status === OrderStatus.Canceled)
    return refuse('FAILED_PRECONDITION', 'This order was cancelled.');
  if (isUnansweredGift(order)) return refuse('FAILED_PRECONDITION', UNANSWERED_GIFT);
  return { ...order, pickupStatus };
};

/** A pickup advances one step at a time. Repeating a step changes nothing: its response may have been lost. */
export const pickupHandlers: Handlers = {
  orderApiControllerUpdateOrderPickupStatus: ({ params, me, market }) => {
    const { documents } = market;
    const order = findPickup(documents, me, params.masterOrderId);
    const { pickupStatus } = params.updateOrderPickupStatusDto;
    if (pickupStatus === order.pickupStatus) return;
    if (pickupStatus !== steps[steps.indexOf(order.pickupStatus) + 1])
      refuse('FAILED_PRECONDITION', `An order that is ${order.pickupStatus} can not become ${pickupStatus}.`);
    updateGroup(documents, order, { pickupStatus });
    if (pickupStatus === Packed) pushOrderStatus(market, order, 'It is ready to be picked up.');
  },

  orderApiControllerFinalizeOrder: ({ params: { orderId }, me, market }) => {
    const { documents } = market;
    const order = findPickup(documents, me, orderId);
    if (order.pickupStatus !== Completed)
      refuse('FAILED_PRECONDITION', 'This order has not been picked up yet.');
    completeGroup(documents, order);
    if (order.status !== OrderStatus.Completed) pushReviewReminder(market, order);
  },
};
