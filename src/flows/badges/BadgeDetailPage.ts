import { lazy } from 'react';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const BadgeDetailPage = wrapNavigatorScreen(
  lazy(() => import('./BadgeDetailPageContent')),
  { headerShown: false },
);
