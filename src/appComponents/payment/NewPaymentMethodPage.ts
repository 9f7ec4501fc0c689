import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const NewPaymentMethodPage = wrapNavigatorScreen(
  lazy(() => import('./NewPaymentMethodPageContent')),
  screenOptionsForLightMode({ title: 'Add Payment' }),
);
