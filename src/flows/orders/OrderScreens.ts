import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { OrderDetailPage } from './detail/OrderDetailPage';
import { OrderListPage } from './list/OrderListPage';
import {
  OrderCancellationDetailPage,
  OrderCancellationHistoryPage,
  OrderRefundDetailPage,
  OrderRefundHistoryPage,
} from './refunds/refundPages';
import { CustomShippingTrackingInfoPage } from './shipping/CustomShippingTrackingInfoPage';

export const OrderScreens = {
  _orderList: OrderListPage,
  orderDetail: OrderDetailPage,
  orderRefundHistory: OrderRefundHistoryPage,
  _orderRefundDetail: OrderRefundDetailPage,
  orderCancellationHistory: OrderCancellationHistoryPage,
  _orderCancellationDetail: OrderCancellationDetailPage,
  orderReview: wrapLazyNavigatorScreen(
    lazy(() => import('./reviews/OrderReviewPage')),
    { title: 'Order Review' },
  ),
  _orderCustomTrackingInfo: CustomShippingTrackingInfoPage,
};
