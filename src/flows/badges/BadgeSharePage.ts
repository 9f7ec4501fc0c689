import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const BadgeSharePage = wrapNavigatorScreen(
  lazy(() => import('./BadgeSharePageContent')),
  { headerShown: false },
);
