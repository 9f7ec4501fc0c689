/*
 * Wraps the address list for choosing as a screen titled "Select Address", with its content behind
 * a dynamic import.
 */
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

export const SelectAddressPage = wrapNavigatorScreen(
  lazy(() => import('./SelectAddressPageContent')),
  screenOptionsForLightMode({ title: 'Select Address' }),
);
