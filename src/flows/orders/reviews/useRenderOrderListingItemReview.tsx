import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import type { Order, OrderMode } from '@/domain/order/Order';
import type { OrderListing } from '@/domain/order/OrderListing';
import type { OrdersDetailWithRefundResponse } from '@/domain/order/OrdersDetailWithRefundResponse';
import { usePersistFn } from '@/services/async/usePersistFn';
import { WiredProductReview } from './WiredProductReview';

interface ItemReviewOptions {
  /** The order that the page follows; it is newer than its copy in the detail. */
  liveOrder: Order | undefined;
  orderDetail: OrdersDetailWithRefundResponse | undefined;
  mode: OrderMode;
  /** Opens the first review that is offered, once. */
  shouldStartReviewImmediately?: boolean;
}

/** Gives each order of a parcel its own review control. */
export const useRenderOrderListingItemReview = ({
  liveOrder,
  orderDetail,
  mode,
  shouldStartReviewImmediately,
}: ItemReviewOptions) => {
  const isFocused = useIsFocused();
  const hasAsked = useRef(false);
  const isFirstToAsk = usePersistFn(() => {
    const isFirst = !hasAsked.current;
    hasAsked.current = true;
    return isFirst && isFocused;
  });
  return ({ belongsOrder: { id } }: OrderListing) => {
    const order =
      id === liveOrder?.id
        ? liveOrder
        : orderDetail?.enrichOrders.find((entry) => entry.order.id === id)?.order;
    return (
      order && (
        <WiredProductReview
          order={order}
          mode={mode}
          from="purchased_order_item"
          shouldStartReviewImmediately={shouldStartReviewImmediately ? isFirstToAsk : undefined}
        />
      )
    );
  };
};
