import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { isNotNull } from '@/domain/basics/isNotNull';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { currentUserId } from '@/services/session/currentUserId';
import { NameInfoPageContent } from './NameInfoPageContent';
import { useNameInfoControls } from './useNameInfoControls';

export const NameInfoPage = () => {
  useBeginOnboardingPhase({ type: 'basic-info', step: 'name-info', uid: currentUserId() });
  usePageViewTracking((events) => events.newOnboardingEnterFirstAndLastNamePageViewed());
  const navigation = useOnboardingNavigation();
  const { userData$ } = useOnboardingContext();
  const { firstNameInputProps: first, lastNameInputProps: last, isValid } = useNameInfoControls();

  const onNext = async () => {
    userData$.next({ ...userData$.value, firstName: first.value, lastName: last.value });
    AnalyticEvents.default.newOnboardingSignupFinishFillName({ linkId: await getSavedShareLinkId() });
    navigation.navigate('_email');
  };
  return (
    <NameInfoPageContent
      isValid={isValid}
      errorMsg={[first.errorMsg, last.errorMsg].filter(isNotNull)}
      firstName={first}
      lastName={last}
      onNext={onNext}
    />
  );
};
