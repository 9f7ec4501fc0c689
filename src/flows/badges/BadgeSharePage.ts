import { lazy } from 'react';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const BadgeSharePage = wrapNavigatorScreen(
  lazy(() => import('./BadgeSharePageContent')),
  { headerShown: false },
);
