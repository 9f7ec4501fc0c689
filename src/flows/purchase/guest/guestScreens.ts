import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { GuestAccountCreationSuccessParams, GuestAccountSmsCodeParams } from './GuestAccountParams';

/** The pages on which a guest gets an account after a purchase. */
export const guestScreens = {
  _guestAccountSmsCode: wrapNavigatorScreen(
    lazy(() => import('./GuestAccountSmsCodePageContent')),
    { headerShown: false },
  ),
  _guestAccountCreationSuccess: wrapNavigatorScreen(
    lazy(() => import('./GuestAccountCreationSuccessPageContent')),
    screenOptionsForLightMode({ headerShown: false, title: ' ' }),
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _guestAccountSmsCode: GuestAccountSmsCodeParams;
    _guestAccountCreationSuccess: GuestAccountCreationSuccessParams;
  }
}
