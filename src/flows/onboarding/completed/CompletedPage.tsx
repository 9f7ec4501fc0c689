import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { CompletedPageContent } from './CompletedPageContent';

export const CompletedPage = () => {
  usePageViewTracking((events) => events.newOnboardingStartLiveShoppingPageViewed());
  const navigation = useAppModalNavigation();
  const { complete } = useOnboardingProgress();
  const profile = useCurrentUserProfile();
  // Preloads the private profile for the next page.
  useCurrentUserPrivateProfile();
  return (
    <CompletedPageContent
      displayName={profile ? nicknameWithInitial(profile) : ''}
      username={profile?.username ?? ''}
      userNameInitials={profileDisplayTextForAvatarFallback(profile)}
      avatar={profile?.avatar}
      onDone={() => {
        AnalyticEvents.default.newOnboardingSignupCompleted({ type: 'normal' });
        complete(navigation);
      }}
    />
  );
};
