import type { UpdateOrderPickupStatusDtoPickupStatusEnum } from '@/api/enums/orderStatuses';
import type { Order } from './Order';

export type PickupStep = UpdateOrderPickupStatusDtoPickupStatusEnum | 'finalize';
export interface PickupAction {
  type: 'pack' | 'complete';
  /** Each is sent once the one before has been answered. */
  steps: PickupStep[];
}

/** What the seller can do next for an order that is picked up. */
export const pickupActionOf = ({ pickupStatus }: Pick<Order, 'pickupStatus'>): PickupAction | undefined => {
  if (pickupStatus === 'open') return { type: 'pack', steps: ['new', 'processing', 'packed'] };
  if (pickupStatus === 'new') return { type: 'pack', steps: ['processing', 'packed'] };
  return pickupStatus === 'packed' ? { type: 'complete', steps: ['completed', 'finalize'] } : undefined;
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
