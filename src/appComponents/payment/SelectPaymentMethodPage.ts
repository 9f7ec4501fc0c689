import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const SelectPaymentMethodPage = wrapNavigatorScreen(
  lazy(() => import('./SelectPaymentMethodPageContent')),
  screenOptionsForLightMode({ title: 'Select Payment' }),
);
