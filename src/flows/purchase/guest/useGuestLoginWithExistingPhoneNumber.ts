import { loginWithPhone } from '@/appComponents/login/loginWithPhone';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useLoading } from '@/components/actions/useLoading';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useOpenGuestSmsCode } from './useOpenGuestSmsCode';

/** Signs a guest in to the account of a phone number: sends a code to it, and opens the page that asks for the code. */
export const useGuestLoginWithExistingPhoneNumber = () => {
  const openSmsCode = useOpenGuestSmsCode();
  const loading = useLoading();
  return usePersistFn(async (phoneNumber: string, captchaId: string) => {
    const send = (placeId: string) => loginWithPhone(phoneNumber, placeId);
    loading.show();
    let confirmation = await send(captchaId).finally(loading.hide);
    const events = AnalyticEvents.default;
    openSmsCode({
      phoneNumber,
      onVerify: async (code, close) => {
        const { additionalUserInfo } = await confirmation.confirm(code);
        events.guestCheckoutContinueWithExistingPhoneNumberSuccessful();
        await OnboardingStateManager.shared.userLoggedIn(additionalUserInfo.isNewUser);
        close();
      },
      onResendCode: async (placeId) => {
        confirmation = await send(placeId);
      },
      onCancel: () => events.guestCheckoutContinueWithExistingPhoneNumberCanceled(),
    });
  });
};
