import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const HelpPage = wrapLazyNavigatorScreen(
  lazy(() => import('./HelpPageContent')),
  { title: 'Account Support' },
);
export const SellerSupportPage = wrapLazyNavigatorScreen(
  lazy(() => import('./SellerSupportPageContent')),
  { title: 'Seller Support' },
);
export const EmbeddedWebViewPage = wrapLazyNavigatorScreen(
  lazy(async () => ({ default: (await import('@/components/platform/EmbeddedWebView')).EmbeddedWebView })),
  { title: '' },
);
