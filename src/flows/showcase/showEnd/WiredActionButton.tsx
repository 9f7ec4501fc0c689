import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import { TinyButton } from '@/components/buttons/TinyButton';
import { useTheme } from '@/components/look/useTheme';
import type { Profile } from '@/domain/profile/Profile';
import { ShowIsOverContext } from './ShowIsOverContext';

/** Opens the seller's profile for followers; lets everybody else follow the seller first. */
export const WiredActionButton = ({ user }: { user: Profile }) => {
  const { disableTimer } = use(ShowIsOverContext);
  const isFollowing = useCommonAPI().useIsFollowing(user.id);
  const openProfile = useOpenUserProfile({ profile: user });
  const { primaryDarkColor } = useTheme().colors;
  if (!isFollowing) return <WiredFollowButton user={user} scene="show_is_over" />;
  const seeProfile = () => {
    disableTimer.next(true);
    openProfile();
  };
  return (
    <TinyButton
      title="See profile"
      backgroundColor={primaryDarkColor}
      onPress={seeProfile}
      style={styles.button}
    />
  );
};

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
