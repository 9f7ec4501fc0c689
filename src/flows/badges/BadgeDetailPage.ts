import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const BadgeDetailPage = wrapNavigatorScreen(
  lazy(() => import('./BadgeDetailPageContent')),
  { headerShown: false },
);
