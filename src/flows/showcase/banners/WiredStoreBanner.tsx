import type { StyleProp, ViewStyle } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import type { Profile } from '@/domain/profile/Profile';
import StoreBanner from './StoreBanner';

interface WiredStoreBannerProps {
  profile: Profile;
  secondaryProfile?: Profile;
  /** Shown instead of the store's name. */
  screenName?: string;
  /** The location of the follow button, for analytics. */
  scene: string;
  onPressedClose?: () => void;
  isShowAvatars?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A seller's pill, with a follow button for those who do not follow yet. */
export const WiredStoreBanner = ({
  profile,
  secondaryProfile,
  screenName,
  scene,
  onPressedClose,
  isShowAvatars = true,
  style,
  onPress,
}: WiredStoreBannerProps) => {
  const isFollowing = useCommonAPI().useIsFollowing(profile.id);
  return (
    <StoreBanner
      style={style}
      profile={isShowAvatars ? profile : undefined}
      secondaryProfile={isShowAvatars ? secondaryProfile : undefined}
      name={screenName ?? profile.storeFrontName}
      isFollowing={isFollowing}
      followButton={
        isFollowing ? undefined : <WiredFollowButton user={profile} scene={scene} hideIfAlreadyFollowed />
      }
      onPress={onPress}
      onClose={onPressedClose}
    />
  );
};
