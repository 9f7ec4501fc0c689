import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const CountrySelectorPage = wrapLazyNavigatorScreen(
  lazy(() => import('./CountrySelectorPageContent')),
  screenOptionsForLightMode({ title: 'Select Country' }),
);
