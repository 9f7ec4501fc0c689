import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';

/** On the way from a guest's purchase to an account. */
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
