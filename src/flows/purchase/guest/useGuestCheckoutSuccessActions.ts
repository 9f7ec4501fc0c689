import { useState } from 'react';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import { useNavigateToUserFront } from '@/flows/purchase/result/useNavigateToUserFront';
import { useFinishPurchaseFlow } from '@/flows/purchase/useFinishPurchaseFlow';
import { useReplaceFromHere } from '@/flows/purchase/useReplaceFromHere';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { showAlert } from '@/services/errors/showAlert';
import { useConnectGuestUserAccount } from './useConnectGuestUserAccount';

const sendingFailed = 'An error occurred while sending verify code to your phone number!';
/** In ms. Lets the closing animation of the purchase finish first. */
const LEAVING = 1000;

interface GuestBuyer {
  fromApplePay?: boolean;
  phoneNumber?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
}

/** What a guest can do after a purchase. */
export const useGuestCheckoutSuccessActions = ({
  fromApplePay,
  phoneNumber = '',
  email = '',
  firstName,
  lastName,
}: GuestBuyer) => {
  const events = AnalyticEvents.default;
  const [isSendingVerifyCode, setIsSending] = useState(false);
  const [captchaId, renewCaptcha] = useAuthCaptchaId();
  const finish = useFinishPurchaseFlow();
  const replaceFromHere = useReplaceFromHere();
  const navigateToUserFront = useNavigateToUserFront();
  const { connectGuestUserAccount } = useConnectGuestUserAccount();

  const onDone = (connected: boolean) => {
    if (!connected)
      return events.guestCheckoutPostAccountCreationFailed({ reason: 'user_cancel', fromApplePay });
    events.guestCheckoutPostAccountCreationSuccessful({ fromApplePay });
    replaceFromHere('_guestAccountCreationSuccess', { phoneNumber, email });
  };
  const onCreateAccount = usePersistFn(async () => {
    events.guestCheckoutPostAccountCreationCreateAccountPressed({ fromApplePay });
    setIsSending(true);
    try {
      await connectGuestUserAccount({ captchaId, phoneNumber, email, firstName, lastName, onDone });
    } catch (failure) {
      events.guestCheckoutPostAccountCreationFailed({ reason: 'error', fromApplePay });
      showAlert((failure instanceof Error && failure.message) || sendingFailed);
    } finally {
      setIsSending(false);
      // A captcha can be used only once.
      renewCaptcha();
    }
  });

  return {
    isSendingVerifyCode,
    captchaId,
    onCreateAccount,
    onViewMyAccount: () => {
      events.guestCheckoutPostAccountCreationViewAccountPressed({ fromApplePay });
      finish();
      setTimeout(() => navigateToUserFront({ screen: 'orders' }), LEAVING);
    },
    onContinueShopping: () => {
      events.guestCheckoutPostAccountCreationContinueShoppingPressed({ fromApplePay });
      finish();
    },
    onDone: () => {
      events.guestCheckoutPostAccountCreationCanceled({ fromApplePay });
      finish();
    },
  };
};
export type GuestCheckoutSuccessActions = ReturnType<typeof useGuestCheckoutSuccessActions>;
