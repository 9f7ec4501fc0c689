import { lazy } from 'react';
import { BackButtonRing } from '@/components/buttons/BackButtonRing';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const PaymentsSettingsPage = wrapLazyNavigatorScreen(
  lazy(() => import('./PaymentsSettingsPageContent')),
  { title: 'Payment methods', headerLeft: () => <BackButtonRing /> },
);
