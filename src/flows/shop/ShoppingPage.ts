import { lazy } from '@/components/navigation/lazy';
import { wrapLazyBottomTabNavigatorScreen } from '@/components/navigation/wrapLazyBottomTabNavigatorScreen';

/** The shop tab: the products of all storefronts. */
export const ShoppingPage = wrapLazyBottomTabNavigatorScreen(
  lazy(() => import('./page/ShoppingPageContentWrapper')),
  { headerShown: false },
  {
    title: 'Shop the latest trends in fashion, lifestyle, glamor, kawaii, toys and more',
    description:
      'Browse and directly buy the latest fashion trends along with the cutest collectibles to be part of the in crowd.',
  },
);
