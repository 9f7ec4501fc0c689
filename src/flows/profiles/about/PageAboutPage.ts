import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const PageAboutPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PageAboutPageContent')),
  { headerShown: false },
);
