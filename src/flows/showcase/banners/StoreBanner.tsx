import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { CloseIcon } from '@/components/icons/CloseIcon';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { Profile } from '@/domain/profile/Profile';

const PillAvatar = ({ profile, style }: { profile: Profile; style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Avatar
      avatar={profile.avatar}
      size={rpx(20)}
      fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(9) }} />}
      style={style}
    />
  );
};

const PillAvatars = ({ profiles: [front, back] }: { profiles: Profile[] }) => {
  const { rpx } = useResponsiveContext();
  if (!front) return null;
  const lifted = { transform: [{ translateY: -rpx(2) }] };
  const lowered = { marginLeft: -rpx(13), transform: [{ translateY: rpx(2) }] };
  return (
    <View style={[styles.row, { minHeight: rpx(back ? 24 : 20) }]}>
      <PillAvatar profile={front} style={back && lifted} />
      {back && <PillAvatar profile={back} style={lowered} />}
    </View>
  );
};

interface StoreBannerProps {
  style?: StyleProp<ViewStyle>;
  profile?: Profile;
  secondaryProfile?: Profile;
  name?: string;
  isFollowing: boolean;
  followButton?: ReactNode;
  onPress?: () => void;
  onClose?: () => void;
}

const StoreBanner = memo(
  ({
    style,
    profile,
    secondaryProfile,
    name,
    isFollowing,
    followButton,
    onPress,
    onClose,
  }: StoreBannerProps) => {
    const { rpx } = useResponsiveContext();
    const isMobile = useIsMobileLayout();
    const { primaryLightColor } = useTheme().colors;
    const pictured = [profile, secondaryProfile].filter((user): user is Profile => !!user?.avatar);
    const ink = isFollowing ? Colors.Black : Colors.White;
    const container = {
      borderRadius: rpx(14),
      padding: rpx(2),
      gap: rpx(5),
      backgroundColor: isFollowing ? primaryLightColor : 'rgba(0, 0, 0, 0.2)',
    };
    return (
      <View style={[styles.row, styles.pill, container, style]}>
        <TouchableOpacity
          accessibilityRole="button"
          onPress={onPress}
          style={[styles.row, styles.who, { gap: rpx(5) }]}
        >
          <PillAvatars profiles={pictured} />
          {!!name && (
            <Typography.Text
              semiBold
              size={rpx(12)}
              lineHeight={rpx(22)}
              color={ink}
              numberOfLines={1}
              style={[
                styles.name,
                isMobile && styles.shortName,
                !pictured.length && { paddingLeft: 8 },
                !followButton && !onClose && { paddingRight: 8 },
              ]}
            >
              {name}
            </Typography.Text>
          )}
        </TouchableOpacity>
        {followButton}
        {onClose && (
          <TouchableOpacity accessibilityRole="button" aria-label="End call" onPress={onClose}>
            <CloseIcon size={rpx(24)} fill={ink} />
          </TouchableOpacity>
        )}
      </View>
    );
  },
);
export default StoreBanner;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pill: { alignSelf: 'flex-start', maxWidth: '100%' },
  who: { flexShrink: 1 },
  name: { flexShrink: 1 },
  shortName: { maxWidth: 150 },
});
