/*
 * Wraps the list of US states as a screen titled "Select State", with its content behind a dynamic
 * import.
 */
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

export const StateSelectPage = wrapLazyNavigatorScreen(
  lazy(() => import('./StateSelectPageContent')),
  screenOptionsForLightMode({ title: 'Select State' }),
);
