import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const TaxSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./TaxSettingsPageContent')),
  { title: 'Tax Code Settings' },
);
