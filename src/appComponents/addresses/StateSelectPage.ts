import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const StateSelectPage = wrapLazyNavigatorScreen(
  lazy(() => import('./StateSelectPageContent')),
  screenOptionsForLightMode({ title: 'Select State' }),
);
