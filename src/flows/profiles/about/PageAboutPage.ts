import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const PageAboutPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PageAboutPageContent')),
  { headerShown: false },
);
