import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const UserEarnedBadgesPage = wrapNavigatorScreen(
  lazy(() => import('./UserEarnedBadgesPageContent')),
  { headerShown: false },
);
