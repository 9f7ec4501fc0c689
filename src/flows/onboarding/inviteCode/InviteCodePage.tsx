import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useLoading } from '@/components/actions/useLoading';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { asksForInviteCode$ } from '@/services/campaigns/asksForInviteCode$';
import { cloud } from '@/services/cloud';
import { currentUserId } from '@/services/session/currentUserId';
import { InviteCodePageContent } from './InviteCodePageContent';
import { useInviteCodeTextControl } from './useInviteCodeTextControl';

const explain = (failure: unknown) => {
  const { message } = (failure ?? {}) as { message?: string };
  return message?.includes('invalid passcode')
    ? 'Sorry, you entered an invalid invite code'
    : message || undefined;
};

export const InviteCodePage = () => {
  useBeginOnboardingPhase({ type: 'extra-info', step: 'invite-code', uid: currentUserId() });
  usePageViewTracking((events) => events.newOnboardingEnterInviteCodePageViewed());
  const navigation = useOnboardingNavigation();
  const { show, hide } = useLoading();
  const { inviteCode: code, setInviteCode, setLastError, ...control } = useInviteCodeTextControl();

  const goOn = () => {
    asksForInviteCode$.next(false);
    navigation.replace('_avatar');
  };
  const onNext = async () => {
    setLastError(undefined);
    show();
    try {
      await cloud.functions.httpsCallable('referral-create')({ passcode: code.toUpperCase() });
      OnboardingStateManager.shared.inviteCodeEntered(code);
      AnalyticEvents.default.newOnboardingSignupInvitationCode({ code, type: 'code' });
      goOn();
    } catch (failure) {
      setLastError(explain(failure));
    } finally {
      hide();
    }
  };
  const onSkip = () => {
    goOn();
    AnalyticEvents.default.newOnboardingSignupInvitationCode({ code: undefined, type: 'skipped' });
  };
  return (
    <InviteCodePageContent
      {...control}
      value={code}
      onChange={setInviteCode}
      onNext={onNext}
      onSkip={onSkip}
    />
  );
};
