import { useUserProfileUpdater } from '@/appComponents/login/useUserProfileUpdater';
import { rememberAsked } from '@/appComponents/onboarding/askedSteps';
import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { UserAvatarPageContent } from './UserAvatarPageContent';
import { useUserAvatarControl } from './useUserAvatarControl';

export const UserAvatarPage = () => {
  useBeginOnboardingPhase({ type: 'extra-info', step: 'avatar', uid: currentUserId() });
  usePageViewTracking((events) => events.newOnboardingAddProfilePhotoPageViewed());
  const navigation = useOnboardingNavigation();
  const profile = useCurrentUserProfile();
  const userId = useCurrentUserId() ?? '';
  const { request: updateProfile } = useUserProfileUpdater(userId);
  const { avatar, onUploadPhoto, onTakePhoto, isUploadingChosenImage, isUploadingTakenImage } =
    useUserAvatarControl();

  const finish = (type: 'picked' | 'skipped') => {
    AnalyticEvents.default.newOnboardingSignupAvatarPhotoSubmitted({ type });
    navigation.replace('_completed');
  };
  const { loading, onPromise: save } = useOnPromise(async () => {
    await updateProfile({ avatar });
    finish('picked');
  });
  const skip = () => {
    void rememberAsked(userId, ['avatar']);
    finish('skipped');
  };
  return (
    <UserAvatarPageContent
      avatar={avatar}
      loading={loading}
      userNameInitials={profileDisplayTextForAvatarFallback(profile)}
      isUploadingChosenImage={isUploadingChosenImage}
      isUploadingTakenImage={isUploadingTakenImage}
      onUploadPhotoPress={onUploadPhoto}
      onTakePhotoPress={onTakePhoto}
      onNext={save}
      onSkip={skip}
    />
  );
};
