import { useEmailTextControl } from '@/appComponents/email/useEmailTextControl';
import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { currentUserId } from '@/services/session/currentUserId';
import { EmailPageContent } from './EmailPageContent';

export const EmailPage = () => {
  useBeginOnboardingPhase({ type: 'basic-info', step: 'email', uid: currentUserId() });
  usePageViewTracking((events) => events.newOnboardingEnterEmailPageViewed());
  const navigation = useOnboardingNavigation();
  const { userData$ } = useOnboardingContext();
  const { email, ...control } = useEmailTextControl({ enableSuggestion: true });

  const onNext = async () => {
    userData$.next({ ...userData$.value, email: email.trim() });
    AnalyticEvents.default.newOnboardingSignupFinishFillEmail({ linkId: await getSavedShareLinkId() });
    navigation.navigate('_username');
  };
  return <EmailPageContent {...control} value={email} onNext={onNext} />;
};
