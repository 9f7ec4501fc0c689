import { withConfirmationAsync } from '@/components/modals/withConfirmationAsync';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { CancelError } from '@/services/errors/CancelError';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useGuestLoginWithExistingPhoneNumber } from './useGuestLoginWithExistingPhoneNumber';

const plain = (phoneNumber: string) => phoneNumber.replaceAll('-', '');

/** The phone field and the order button may check a number at the same moment: the guest must be asked only once. */
const latest = { phone: '', count: 0 };
export const wasPhoneNumberChecked = (phoneNumber: string) => plain(phoneNumber) === latest.phone;
/** Called when the guest returns to the field, so that the same number is checked again. */
export const forgetCheckedPhoneNumber = () => {
  latest.phone = '';
};

/**
 * Resolves to whether a guest's number belongs to an account. If so, the guest was asked whether to sign in there.
 * Resolves to undefined if the guest cancelled that sign-in.
 */
export const useCheckGuestPhoneNumber = () => {
  const { userService } = useServiceFactory();
  const login = useGuestLoginWithExistingPhoneNumber();
  return usePersistFn(async (phoneNumber: string, captchaId: string, isStillWanted?: () => boolean) => {
    const phone = plain(phoneNumber);
    latest.phone = phone;
    const requestId = ++latest.count;
    const { exist } = await userService.userApiControllerGetPhone({ phone });
    if (isStillWanted && (requestId !== latest.count || !isStillWanted())) return true;
    if (!exist) return false;

    const events = AnalyticEvents.default;
    events.guestCheckoutPhoneNumberExists();
    const isConfirmed = await withConfirmationAsync({
      title: isWeb ? '' : 'Note',
      message:
        'The phone number you entered already exists for a user account. Do you want to continue with this phone number or use a different one? ',
      confirmButtonText: 'Yes, Continue with This Number!',
      confirmButtonStyle: 'default',
      cancelButtonText: 'No',
    });
    if (!isConfirmed) {
      events.guestCheckoutContinueWithExistingPhoneNumberSkipped();
      return true;
    }
    events.guestCheckoutContinueWithExistingPhoneNumberPressed();
    try {
      await login(phoneNumber, captchaId);
    } catch (failure) {
      events.guestCheckoutContinueWithExistingPhoneNumberFailed();
      if (failure instanceof CancelError) return undefined;
      throw failure;
    }
    return true;
  });
};
