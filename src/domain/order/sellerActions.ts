import type { UpdateOrderPickupStatusDtoPickupStatusEnum } from '@/api/enums/orderStatuses';
import type { Order } from './Order';

export type PickupStep = UpdateOrderPickupStatusDtoPickupStatusEnum | 'finalize';
export interface PickupAction {
  type: 'pack' | 'complete';
  /** The status changes to send, one after the other. */
  steps: PickupStep[];
}

/** What the seller can do next for a pickup order. After an interruption, only the remaining steps are returned. */
export const pickupActionOf = ({
  pickupStatus,
  status,
}: Pick<Order, 'pickupStatus' | 'status'>): PickupAction | undefined => {
  if (pickupStatus === 'open') return { type: 'pack', steps: ['new', 'processing', 'packed'] };
  if (pickupStatus === 'new') return { type: 'pack', steps: ['processing', 'packed'] };
  if (pickupStatus === 'processing') return { type: 'pack', steps: ['packed'] };
  if (pickupStatus === 'packed') return { type: 'complete', steps: ['completed', 'finalize'] };
  return pickupStatus === 'completed' && status === 'created'
    ? { type: 'complete', steps: ['finalize'] }
    : undefined;
};

/** What the seller can do for an order that is shipped. */
export const shippingActionOf = (order: Omit<Order, 'id'>) => {
  const { generated, preGenerated, disabled, noLabel, failed } = order.shippingLabelStatus ?? {};
  if (order.dropshipDetails?.isDropship) return 'kvrSourced';
  if (generated || preGenerated) return 'printLabel';
  if (disabled && order.orderShipmentGroupStatus?.customer && order.shippingMethod === 'sellerProvide')
    return 'customTracking';
  return noLabel || failed ? 'generateLabel' : undefined;
};
