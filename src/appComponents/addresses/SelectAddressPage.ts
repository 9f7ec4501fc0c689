import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const SelectAddressPage = wrapNavigatorScreen(
  lazy(() => import('./SelectAddressPageContent')),
  screenOptionsForLightMode({ title: 'Select Address' }),
);
