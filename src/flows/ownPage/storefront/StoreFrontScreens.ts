import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorTab } from '@/components/navigation/wrapLazyNavigatorTab';
import { ownTabOptions } from '@/flows/ownPage/frame/ownTabOptions';

export const StoreFrontScreens = {
  home: wrapLazyNavigatorTab(
    lazy(() => import('./StorefrontHomeTabContent')),
    ownTabOptions('Home'),
  ),
  orders: wrapLazyNavigatorTab(
    lazy(() => import('@/flows/ownPage/orders/OrdersTabContent')),
    ownTabOptions('Orders'),
  ),
  inventory: wrapLazyNavigatorTab(
    lazy(() => import('@/flows/catalog/inventory/InventoryTabContent')),
    ownTabOptions('Inventory'),
  ),
  clips: wrapLazyNavigatorTab(
    lazy(() => import('@/flows/ownPage/clips/StorefrontClipsTabContent')),
    ownTabOptions('Clips'),
  ),
  rovantas: wrapLazyNavigatorTab(
    lazy(() => import('@/flows/rovanta/tab/RovantasTabContent')),
    ownTabOptions('Rovanta'),
  ),
};
