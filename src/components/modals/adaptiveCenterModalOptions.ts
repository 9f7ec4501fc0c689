import type { StackNavigationOptions } from '@react-navigation/stack';
import { adaptiveOptions } from './adaptiveOptions';

/** For a page that rises over the whole screen on phones, and is a centred card on wide layouts. */
export const adaptiveCenterModalOptions = (extra?: (isMobileLayout: boolean) => StackNavigationOptions) =>
  adaptiveOptions({ headerShown: false, animation: 'slide_from_bottom' }, extra);
