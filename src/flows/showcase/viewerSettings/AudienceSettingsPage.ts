import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const AudienceSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./AudienceSettingsPageContent')),
  { title: 'Settings' },
);
