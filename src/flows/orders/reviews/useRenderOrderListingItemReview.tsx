import { useIsFocused } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import type { Order, OrderMode } from '@/domain/order/Order';
import type { OrderListing } from '@/domain/order/OrderListing';
import type { OrdersDetailWithRefundResponse } from '@/domain/order/OrdersDetailWithRefundResponse';
import { usePersistFn } from '@/services/async/usePersistFn';
import { WiredProductReview } from './WiredProductReview';

interface ItemReviewOptions {
  /** The live order of the page, which is newer than its copy in `orderDetail`. */
  liveOrder: Order | undefined;
  orderDetail: OrdersDetailWithRefundResponse | undefined;
  mode: OrderMode;
  /** If set, opens the first pending review: once for each new object, even if the page was already open. */
  reminder?: object;
}

/** Returns a function that renders the review buttons of one order in a parcel. */
export const useRenderOrderListingItemReview = ({
  liveOrder,
  orderDetail,
  mode,
  reminder,
}: ItemReviewOptions) => {
  const isFocused = useIsFocused();
  const answered = useRef<object>(undefined);
  const isFirstToAsk = usePersistFn((asked: object) => {
    const isFirst = answered.current !== asked;
    answered.current = asked;
    return isFirst && isFocused;
  });
  const shouldStart = useMemo(() => reminder && (() => isFirstToAsk(reminder)), [reminder, isFirstToAsk]);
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
          shouldStartReviewImmediately={shouldStart}
        />
      )
    );
  };
};
