import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import type { Profile } from '@/domain/profile/Profile';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useUserProfile } from '@/services/session/useUserProfile';
import { UserDetailView } from './UserDetailView';

const record = (type: 'follow' | 'unfollow') => () =>
  AnalyticEvents.default.commentsActionMenuActionTaken({ type });
const callbacks = { follow: record('follow'), unfollow: record('unfollow') };

interface WiredUserDetailViewProps {
  /** As stored with the comment; shown until the current profile has loaded. */
  profile: Profile;
  /** True if the viewer is the show's host. */
  isHost: boolean;
  onMorePress: () => void;
  followScene: string;
  style?: StyleProp<ViewStyle>;
}

export const WiredUserDetailView = ({ profile, followScene, ...view }: WiredUserDetailViewProps) => {
  const user = useUserProfile(profile.id, profile) ?? profile;
  const me = useCurrentUserId();
  return (
    <UserDetailView
      {...view}
      profile={user}
      nftImageUrl={profile.nftImageUrl}
      isChatOwner={user.id === me}
      followButton={
        <WiredFollowButton
          user={user}
          hideIfAlreadyFollowed
          scene={followScene}
          analyticCallbacks={callbacks}
          style={styles.follow}
        />
      }
    />
  );
};

const styles = StyleSheet.create({ follow: { alignSelf: 'flex-start' } });
