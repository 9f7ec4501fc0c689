import { useSetupUserProfile } from '@/appComponents/login/useSetupUserProfile';
import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { useLoading } from '@/components/actions/useLoading';
import { rememberSubmission } from '@/flows/onboarding/name/skipOnceSubmitted';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { asksForInviteCode$ } from '@/services/campaigns/asksForInviteCode$';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { UsernamePageContent } from './UsernamePageContent';
import { useUsernameTextControl } from './useUsernameTextControl';

export const UsernamePage = () => {
  useBeginOnboardingPhase({ type: 'basic-info', step: 'username', uid: currentUserId() });
  usePageViewTracking((events) => events.newOnboardingEnterUsernamePageViewed());
  const navigation = useOnboardingNavigation();
  const { userData$ } = useOnboardingContext();
  const { show, hide } = useLoading();
  const { request: setupUserProfile } = useSetupUserProfile(useCurrentUserId() ?? '');
  const control = useUsernameTextControl();

  const onNext = async () => {
    userData$.next({ ...userData$.value, username: control.value });
    const linkId = await getSavedShareLinkId();
    AnalyticEvents.default.newOnboardingSignupFinishFillUsername({ linkId });
    show();
    asksForInviteCode$.next(true);
    try {
      await setupUserProfile(userData$.value);
      AnalyticEvents.default.newOnboardingSignupFinishSetupProfile({ linkId });
      rememberSubmission();
      navigation.reset({ index: 0, routes: [{ name: '_inviteCode' }] });
    } catch (failure) {
      onErrorAlert(failure);
    } finally {
      hide();
    }
  };
  return <UsernamePageContent {...control} onNext={onNext} />;
};
