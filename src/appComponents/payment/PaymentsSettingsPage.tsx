import { BackButtonRing } from '@/components/buttons/BackButtonRing';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const PaymentsSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PaymentsSettingsPageContent')),
  { title: 'Payment methods', headerLeft: () => <BackButtonRing /> },
);
