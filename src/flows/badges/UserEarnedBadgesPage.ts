import { lazy } from 'react';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const UserEarnedBadgesPage = wrapNavigatorScreen(
  lazy(() => import('./UserEarnedBadgesPageContent')),
  { headerShown: false },
);
