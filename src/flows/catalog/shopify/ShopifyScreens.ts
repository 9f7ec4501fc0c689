import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** The settings pages that connect a seller's Shopify shop with the store. */
export const ShopifyScreens = {
  _shopifyConnect: wrapLazyNavigatorScreen(
    lazy(() => import('./ShopifyConnectPage')),
    { title: 'Shopify Import' },
  ),
  _integrationPage: wrapLazyNavigatorScreen(
    lazy(() => import('./IntegrationPage')),
    { title: 'Integrations' },
  ),
};
