import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const AudienceSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./AudienceSettingsPageContent')),
  { title: 'Settings' },
);
