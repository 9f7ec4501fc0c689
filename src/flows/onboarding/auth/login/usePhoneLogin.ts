import { useState } from 'react';
import { loginWithPhone } from '@/appComponents/login/loginWithPhone';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useAuthNavigation } from '@/flows/onboarding/auth/useAuthNavigation';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { cloud } from '@/services/cloud';
import { onLoginBegin, onLoginEnd } from './recordLogin';

/** Sends a code to the phone and opens the page that asks for it. */
export const usePhoneLogin = (phoneWithPrefix: string, captchaId: string) => {
  const navigation = useAuthNavigation();
  const [signIns, setSignIns] = useState(0);
  const sending = useOnPromise(async () => {
    const linkId = await getSavedShareLinkId();
    onLoginBegin('phone', linkId);
    const confirmation = await loginWithPhone(phoneWithPrefix, captchaId);
    navigation.push('sms', {
      _confirmation: async (code) => {
        const credential = await confirmation.confirm(code);
        await onLoginEnd({ credential, providerId: 'phone', scene: 'phone', linkId });
        setSignIns((count) => count + 1);
        return { credential, phoneWithPrefix };
      },
    });
    onLoginBegin(cloud.firebaseFull.auth.PhoneAuthProvider.PROVIDER_ID, linkId);
  });
  return { ...sending, signIns };
};
