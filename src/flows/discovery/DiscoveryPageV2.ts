import { lazy } from '@/components/navigation/lazy';
import { wrapLazyBottomTabNavigatorScreen } from '@/components/navigation/wrapLazyBottomTabNavigatorScreen';

/** The discovery tab: rows of shows, products and stores, for all categories or for one. */
export const DiscoveryPageV2 = wrapLazyBottomTabNavigatorScreen(
  lazy(() => import('./page/DiscoveryPageContentWrapper')),
  { headerShown: false, animation: 'none' },
  {
    title: 'Discover your favorite creators, shop their favorite fashion, toys and collectibles',
    description:
      'Want to shop what your favorite creator is wearing or using, browse millions of items from thousands of creators. Swipe-up, discover, have fun while shopping and connecting.',
  },
);
