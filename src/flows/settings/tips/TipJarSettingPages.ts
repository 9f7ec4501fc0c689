import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { otherParty } from '@/domain/tips/TippingOrder';

export const TipJarSettingPages = {
  _tipJarOrderHistory: wrapLazyNavigatorScreen(
    lazy(() => import('./TipJarOrderHistory')),
    ({ route }) => ({ title: route.params?.type === 'sent' ? 'Tips Sent' : 'Tips Received' }),
  ),
  _tipJarOrderDetail: wrapLazyNavigatorScreen(
    lazy(() => import('./TipJarOrderDetailPage')),
    ({ route }) => {
      const { order, type } = route.params ?? {};
      return {
        title: order && type && `${nicknameWithInitial(otherParty(order, type))}[${order.orderNumber}]`,
      };
    },
  ),
};
