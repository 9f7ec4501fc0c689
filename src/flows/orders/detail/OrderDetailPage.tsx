import { useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { matchStatusColor } from '@/appComponents/orders/matchStatusColor';
import { useTheme } from '@/components/look/useTheme';
import type { OrderStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { getOrderPrimaryRelatedProfile } from '@/domain/order/orderParties';
import { mainOrderStatusTextSynthesized } from '@/domain/order/orderStatusTexts';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { useOrderNavigation } from '@/flows/orders/useOrderNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { type SynthesizedOrderDetails, useSynthesizedOrderDetails } from './data/useSynthesizedOrderDetails';
import { WiredOrderDetail } from './WiredOrderDetail';

type Params = OrderStackParamList['orderDetail'];

const TITLE = 'Order Detail';

/** Two lines in the format of `MultilineHeaderTitle`: the other party and order number, then the coloured status. */
const useTitle = ({ order, mode }: SynthesizedOrderDetails, uid: string) => {
  const theme = useTheme();
  if (!order) return TITLE;
  const name = screenNameOrNicknameWithInitial(getOrderPrimaryRelatedProfile(mode, uid, order));
  const color = matchStatusColor(theme, order.status, order.pickupStatus);
  const number = order.orderNumber ? ` [${order.orderNumber}]` : '';
  return `${name}${number}\n!color[${color}] [${mainOrderStatusTextSynthesized(order)}]`;
};

const OrderDetailPageImpl = ({ uid, orderId, mode, origin, onPageViewed }: Params & { uid: string }) => {
  const navigation = useOrderNavigation();
  /** A new object each time that a push notification opens this page, even if it is open already. */
  const { params } = useRoute();
  const details = useSynthesizedOrderDetails({ uid, orderId, mode });
  const title = useTitle(details, uid);
  usePageViewTracking((events) => onPageViewed?.(events));
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return (
    <WiredOrderDetail
      details={details}
      reminder={origin === 'notification:reviewRemind' ? params : undefined}
    />
  );
};

export const OrderDetailPage = wrapNavigatorScreen(
  (params: Params) => <SignedInOnly>{(uid) => <OrderDetailPageImpl {...params} uid={uid} />}</SignedInOnly>,
  { title: TITLE },
);
