import { useCallback } from 'react';
import type { OrderStackParamList, RootNavigation } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { Order } from '@/domain/order/Order';
import { orderDoc } from '@/services/orders/orderDoc';

interface OrderToOpen extends Omit<OrderStackParamList['orderDetail'], 'mode'> {
  /** If given, the request that checks whether the order exists is skipped. */
  order?: Order;
}

/** Opens an order's page; for an order that does not exist nothing happens. */
export const navigateToOrderDetail = async (
  navigation: RootNavigation,
  { order, ...params }: OrderToOpen,
) => {
  if (!order && !(await orderDoc(params.orderId).get()).exists) return;
  navigation.navigate('ordersFlow', { screen: 'orderDetail', params });
};

export const useOpenOrderDetail = () => {
  const navigation = useAppModalNavigation();
  return useCallback((order: OrderToOpen) => navigateToOrderDetail(navigation, order), [navigation]);
};
