import { cloud } from '@/services/cloud';

/** Sends a code to the phone. On the web `captchaId` names the element that may show a captcha. */
export const loginWithPhone = (phoneNumber: string, captchaId?: string) => {
  cloud.auth.settings.appVerificationDisabledForTesting = false;
  return cloud.auth.signInWithPhoneNumber(phoneNumber, captchaId);
};
