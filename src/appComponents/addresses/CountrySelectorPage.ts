import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const CountrySelectorPage = wrapLazyNavigatorScreen(
  lazy(() => import('./CountrySelectorPageContent')),
  screenOptionsForLightMode({ title: 'Select Country' }),
);
