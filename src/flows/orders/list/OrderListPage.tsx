import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { RichOrderItem } from '@/domain/order/Order';
import { useOrderNavigation } from '@/flows/orders/useOrderNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { OrderList } from './OrderList';

const Purchases = () => {
  const navigation = useOrderNavigation();
  usePageViewTracking((events) => events.userOrdersPageViewed());
  const open = ({ id, status }: RichOrderItem) => {
    AnalyticEvents.default.userSettingsPurchaseOrderPressed({ orderStatus: status });
    navigation.push('orderDetail', {
      orderId: id,
      mode: 'buyer',
      onPageViewed: (events) => events.userOrderDetailPageViewed(),
    });
  };
  return <SignedInOnly>{() => <OrderList mode="buyer" onPressItem={open} />}</SignedInOnly>;
};

export const OrderListPage = wrapNavigatorScreen(Purchases, { title: 'Orders' });
