import type { StackNavigationOptions } from '@react-navigation/stack';
import { adaptiveOptions } from './adaptiveOptions';

/** For a page that rises over the whole screen on phone layouts, and is a centred card on wide ones. */
export const adaptiveCenterModalOptions = (extra?: (isMobileLayout: boolean) => StackNavigationOptions) =>
  adaptiveOptions({ headerShown: false, animation: 'slide_from_bottom' }, extra);
