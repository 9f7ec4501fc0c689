import { useNavigateToBadgeDetail } from '@/flows/badges/useNavigateToBadgeDetail';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useProfileNavigation } from '@/flows/profiles/context/useProfileNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { WiredProfileAboutContent } from './WiredProfileAboutContent';

/** Everything about the page's user: bio, badges, purchases and categories. */
export const ProfileAboutPageContent = () => {
  const { userId, profile } = useProfileContext();
  const navigation = useProfileNavigation();
  const openBadge = useNavigateToBadgeDetail({
    onPageViewed: (events) => events.userProfilePageUserEarnedBadgeDetailPageViewed(),
  });
  return (
    <WiredProfileAboutContent
      uid={userId}
      onUserEarnedBadgePress={(userBadge) => openBadge({ userId, userBadge, scene: 'user_profile' })}
      onAllUserEarnedBadgesPress={(badges) => {
        AnalyticEvents.default.userProfileAllBadgesPressed();
        navigation.navigate('_userEarnedBadges', { profile, badges });
      }}
    />
  );
};
