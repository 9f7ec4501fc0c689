import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import { useLoading } from '@/components/actions/useLoading';
import { isNotNull } from '@/domain/basics/isNotNull';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { useShouldStartOnboardingAfterLogin } from '@/flows/onboarding/navigator/useShouldStartOnboardingAfterLogin';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { cloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { EmailPasswordPageContent } from './EmailPasswordPageContent';
import { useEmailPasswordControls } from './useEmailPasswordControls';

/** Developers sign in here without a phone. */
export const EmailPasswordPage = () => {
  useBeginOnboardingPhase({ type: 'auth', step: 'password' });
  const navigation = useOnboardingNavigation();
  const loading = useLoading();
  const { complete } = useOnboardingProgress();
  const shouldStartOnboarding = useShouldStartOnboardingAfterLogin();
  const { isValid, emailInputProps: email, passwordInputProps: password } = useEmailPasswordControls();

  const signIn = async () => {
    const { user, additionalUserInfo } = await cloud.auth.signInWithEmailAndPassword(
      email.value,
      password.value,
    );
    if (await shouldStartOnboarding(user.uid)) return navigation.push('_nameInfo');
    AnalyticEvents.default.newOnboardingLoginSuccess({
      providerId: additionalUserInfo.providerId,
      scene: 'email',
      linkId: await getSavedShareLinkId(),
    });
    complete(navigation);
  };
  const onNext = async () => {
    loading.show();
    try {
      await signIn();
    } catch (failure) {
      const { message } = (failure ?? {}) as { message?: string };
      showAlert(message || 'An error occurred while signing you in. Pelase try again later. ');
    } finally {
      loading.hide();
    }
  };
  return (
    <EmailPasswordPageContent
      isValid={isValid}
      email={email}
      password={password}
      errorMsg={[email.errorMsg, password.errorMsg].filter(isNotNull)}
      onNext={onNext}
    />
  );
};
