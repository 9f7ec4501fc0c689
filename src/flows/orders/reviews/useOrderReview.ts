import { MessagePurpose } from '@/domain/enums/videoMessages';
import type { Order } from '@/domain/order/Order';
import { reviewerOf } from '@/domain/order/orderVideos';
import { useWiredOrderVideoMessage } from '@/services/videos/useWiredOrderVideoMessage';

/** Null when the order has no review, undefined until that is known. */
export const useOrderReview = (order: Order) =>
  useWiredOrderVideoMessage({
    orderId: order.id,
    userIdFrom: reviewerOf(order),
    userIdTo: order.sellerId,
    type: MessagePurpose.review,
  });
