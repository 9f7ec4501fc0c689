import { useRef } from 'react';
import { ApplicationStatus } from '@/api/enums/sellerApplications';
import { loginWithPhone } from '@/appComponents/login/loginWithPhone';
import { useSetupUserProfileFactory } from '@/appComponents/login/useSetupUserProfileFactory';
import { type PhoneConfirmation, useVerifyPhoneNumber } from '@/appComponents/login/useVerifyPhoneNumber';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useLoading } from '@/components/actions/useLoading';
import { makeId } from '@/domain/basics/makeId';
import { isSeller } from '@/domain/profile/isSeller';
import { isUsernameChosen } from '@/domain/profile/isUsernameChosen';
import { useSellerApplicationContext } from '@/flows/seller-application/SellerApplicationContext';
import { phoneNumberOf } from '@/flows/seller-application/sellerApplicationRequest';
import { useSellerApplicationNavigation } from '@/flows/seller-application/useSellerApplicationNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { showAlert } from '@/services/errors/showAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isRefusal } from '@/services/rest/isRefusal';

const debug = makeDebug('seller-application');

/**
 * Returns a function that sends a code to the applicant's phone and opens the page that asks for it. The right code
 * signs the applicant in and sets up the profile.
 */
export const useSendSignInCode = () => {
  const { form, reCaptchaContainerId$ } = useSellerApplicationContext();
  const navigation = useSellerApplicationNavigation();
  const { userService } = useServiceFactory();
  const { confirm } = useVerifyPhoneNumber();
  const setupProfile = useSetupUserProfileFactory();
  const loading = useLoading();
  const sent = useRef<PhoneConfirmation>(undefined);

  const whileLoading = async (work: () => Promise<void>) => {
    loading.show();
    try {
      await work();
    } finally {
      loading.hide();
    }
  };
  const send = () =>
    whileLoading(async () => {
      try {
        sent.current = await loginWithPhone(phoneNumberOf(form.value), reCaptchaContainerId$.value);
      } finally {
        reCaptchaContainerId$.next(makeId());
      }
    });

  const reasonNotToApply = async (userId: string) => {
    // If the server refuses this request, let the user go on: it would refuse a second application too.
    const latest = await userService
      .userApiControllerGetLatestAppSellerApplication({ userId })
      .catch((failure) => {
        if (!isRefusal(failure)) throw failure;
      });
    return latest?.data?.status === ApplicationStatus.Submitted
      ? 'You have already submitted seller application!'
      : undefined;
  };

  const onVerify = usePersistFn((code: string) =>
    whileLoading(async () => {
      if (!sent.current) return;
      const { credential } = await confirm(sent.current, undefined, undefined, code);
      const userId = credential.user.uid;
      const profile = (await userProfileDoc(userId).get({ source: 'server' })).data();
      const reason =
        profile && (isSeller(profile) ? 'You are already a seller!' : await reasonNotToApply(userId));
      if (reason) {
        void showAlert(reason);
        navigation.popTo('home');
        return;
      }
      const { firstName, lastName, email, sellerCode } = form.value;
      const username = profile?.username || `kvruser_${makeId(8)}`;
      await setupProfile(userId, { username, firstName, lastName, email }, profile);
      await OnboardingStateManager.shared.userLoggedIn(credential.additionalUserInfo.isNewUser);
      if (!sellerCode && isUsernameChosen(username)) form.update.sellerCode(username);
      navigation.replace('_personalInfo');
    }),
  );

  return usePersistFn(async () => {
    try {
      await send();
    } catch (failure) {
      debug.error('%s', failure);
      const { message } = (failure ?? {}) as { message?: string };
      void showAlert(message || 'An error occurred while sending sms code!');
      return;
    }
    navigation.push('_codeVerify', { onVerify, onResendCode: send });
  });
};
