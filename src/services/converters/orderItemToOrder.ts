import type { OrderItem } from '@/api/models/records';
import type { Order } from '@/domain/order/Order';
import { profileItemToProfile } from './profiles';
import { timestampFromDate } from './timestampFromDate';

export const orderItemToOrder = ({ gifting, ...order }: OrderItem): Order => ({
  ...order,
  createdAt: timestampFromDate(order.createdAt),
  pickupNotifiedAt: timestampFromDate(order.pickupNotifiedAt),
  planTimeOfShippingLabelGeneration: timestampFromDate(order.planTimeOfShippingLabelGeneration),
  firstPurchaseAt: timestampFromDate(order.firstPurchaseAt),
  seller: profileItemToProfile(order.seller),
  buyer: profileItemToProfile(order.buyer),
  gifting: gifting && {
    recipientId: gifting.recipientId,
    recipient: profileItemToProfile(gifting.recipient),
    status: gifting.status,
  },
});
