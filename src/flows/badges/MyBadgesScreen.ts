import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const MyBadgesScreen = wrapLazyNavigatorScreen(
  lazy(() => import('./MyBadgesScreenContent')),
  { title: 'My Badges' },
);
