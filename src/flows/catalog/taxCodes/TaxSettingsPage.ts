import { forSignedInUser } from '@/appComponents/login/SignedInOnly';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const TaxSettingsPage = wrapLazyNavigatorScreen(
  forSignedInUser(lazy(() => import('./TaxSettingsPageContent'))),
  { title: 'Tax Code Settings' },
);
