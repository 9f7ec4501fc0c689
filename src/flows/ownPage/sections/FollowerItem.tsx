/*
 * Draws one user of a follower or following row, with the avatar above a one-line name, and opens
 * the user's profile when pressed.
 */
import { StackActions } from '@react-navigation/native';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { useUserProfileHandler } from '@/appComponents/commonActions/useUserProfileHandler';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';

interface FollowerItemProps {
  user: Profile;
  style?: StyleProp<ViewStyle>;
}

export const FollowerItem = ({ user, style }: FollowerItemProps) => {
  const { rpx } = useResponsiveContext();
  const navigation = useAppModalNavigation();
  const { onPress } = useUserProfileHandler({
    profile: user,
    target: 'profile',
    isFollowing: false,
    scene: 'following_screen',
    // `push` adds a page even if another profile is already open, so going back leads through the
    // profiles one by one.
    handle: ({ type, params }) => navigation.dispatch(StackActions.push(type, params)),
  });
  // Used for the avatar and, times 0.35, for the text of its fallback: 18.2 for a size of 52. The
  // column is 72 units wide, which leaves 10 on either side of the avatar.
  const size = rpx(52);
  return (
    <TouchableOpacity
      accessibilityRole="link"
      onPress={onPress}
      style={[styles.column, { width: rpx(72), gap: rpx(4) }, style]}
    >
      <WiredAvatar
        avatar={user.avatar}
        size={size}
        fallback={<DefaultAvatar profile={user} textStyle={{ fontSize: size * 0.35 }} />}
      />
      <Typography.Label align="center" numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
        {nicknameWithInitial(user)}
      </Typography.Label>
    </TouchableOpacity>
  );
};

/**
 * Centred items take their own width, so the name needs this limit to be shortened within the
 * column.
 */
const styles = StyleSheet.create({ column: { alignItems: 'center' }, name: { maxWidth: '100%' } });
