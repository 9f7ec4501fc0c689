import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorTab } from '@/components/navigation/wrapLazyNavigatorTab';
import { ownTabOptions } from '@/flows/ownPage/frame/ownTabOptions';

export const MyPurchasesTab = wrapLazyNavigatorTab(
  lazy(() => import('@/flows/ownPage/orders/MyPurchasesTabContent')),
  ownTabOptions('Purchases'),
);
