import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { Order } from '@/domain/order/Order';
import { orderItemToOrder } from '@/services/converters/orderItemToOrder';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Recent orders without a review, refetched whenever the page gets the focus. The last result stays meanwhile. */
export const useRecentOrdersWithoutReviews = () => {
  const { messageService } = useServiceFactory();
  const [state, setState] = useState<{ orders?: Order[]; hasFailed?: boolean }>({});
  const latest = useRef(0);
  const fetchAgain = useCallback(async () => {
    const requestId = ++latest.current;
    setState(({ orders }) => ({ orders }));
    try {
      const { orders } = await messageService.messageApiControllerLatestUnreviewedOrders();
      if (requestId === latest.current) setState({ orders: orders.map(orderItemToOrder) });
    } catch (failure) {
      onErrorIgnore(failure);
      if (requestId === latest.current) setState(({ orders }) => ({ orders, hasFailed: true }));
    }
  }, [messageService]);
  useFocusEffect(useCallback(() => void fetchAgain(), [fetchAgain]));
  return [state, fetchAgain] as const;
};
