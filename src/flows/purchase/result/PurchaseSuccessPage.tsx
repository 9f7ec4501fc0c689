import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { useClearGuestUserOnUnmounted } from '@/flows/purchase/guest/useClearGuestUser';
import type { PurchaseSuccessParams } from './PurchaseSuccessParams';

const Content = lazy(() => import('./PurchaseSuccessPageContent'));

const Page = (params: PurchaseSuccessParams) => {
  // The product's page may have gone already, and a guest can still open an account here.
  useClearGuestUserOnUnmounted();
  return <Content {...params} />;
};

export const PurchaseSuccessPage = wrapLazyNavigatorScreen(
  Page,
  screenOptionsForLightMode({ headerShown: false, title: ' ' }),
);
