import { lazy } from 'react';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const PageAboutPage = wrapNavigatorScreen(
  lazy(() => import('./PageAboutPageContent')),
  { headerShown: false },
);
