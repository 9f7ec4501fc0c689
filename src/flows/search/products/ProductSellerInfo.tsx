import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { useUserProfile } from '@/services/session/useUserProfile';

interface ProductSellerInfoProps {
  sellerId: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const darkLook = {
  colors: ['rgba(191, 191, 191, 0.15)', 'rgba(0, 0, 0, 0.15)'],
  innerBgColor: 'rgba(99, 99, 99, 0.4)',
} as const;
const lightLook = { colors: ['#e8e8e8', '#e8e8e8'], innerBgColor: '#fff' } as const;

/** Suspends until the seller's profile has loaded. */
export const ProductSellerInfo = ({ sellerId, style, onPress }: ProductSellerInfoProps) => {
  const { rpx } = useResponsiveContext();
  const look = useIsDarkMode() ? darkLook : lightLook;
  const profile = useUserProfile(sellerId);
  const name = profile ? nicknameWithInitial(profile) : '';
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={name}
      hitSlop={5}
      onPress={onPress}
      style={[{ marginTop: rpx(10) }, style]}
    >
      <GradientBorder
        {...look}
        borderWidth={Math.max(1, rpx(1))}
        borderRadius={rpx(11)}
        style={[styles.chip, { height: rpx(22) }]}
      >
        <Avatar
          avatar={profile?.avatar}
          size={rpx(16)}
          style={{ marginLeft: rpx(3) }}
          fallback={profile && <DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(12) }} />}
        />
        <Typography.Label
          semiBold
          numberOfLines={1}
          align="center"
          ml={rpx(4)}
          mr={rpx(8)}
          size={rpx(12)}
          lineHeight={rpx(18)}
          color={{ dark: '#F3F3F4', light: '#111' }}
          style={styles.name}
        >
          {name}
        </Typography.Label>
      </GradientBorder>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
});
