import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';

interface UserButtonProps {
  /** Null for signed-out visitors and for guest accounts, which get a "Login" button. */
  profile: Profile | null;
  onLogin: () => void;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const UserButton = ({ profile, onLogin, onPress, style }: UserButtonProps) => {
  const { rpx } = useResponsiveContext();
  if (!profile) {
    const pill = { height: rpx(22), borderRadius: rpx(11), paddingHorizontal: rpx(8) };
    return (
      <TouchableOpacity
        accessibilityRole="button"
        hitSlop={10}
        onPress={onLogin}
        style={[styles.login, pill, style]}
      >
        <Typography.Text semiBold size={rpx(12)} lineHeight={rpx(18)} align="center" color={Colors.Lime}>
          Login
        </Typography.Text>
      </TouchableOpacity>
    );
  }
  return (
    <TouchableOpacity accessibilityRole="button" aria-label="Your page" onPress={onPress} style={style}>
      <Avatar
        avatar={profile.avatar}
        size={rpx(26)}
        fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(11) }} />}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  login: { justifyContent: 'center', borderWidth: 1, borderColor: Colors.Lime },
});
