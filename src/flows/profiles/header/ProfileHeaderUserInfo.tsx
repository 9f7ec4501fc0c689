import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AvatarWithShowBadge } from '@/components/avatars/AvatarWithShowBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUserInterfaceStyle } from '@/components/layout/useUserInterfaceStyle';
import type { Profile } from '@/domain/profile/Profile';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';

export interface ProfileHeaderUserInfoProps {
  profile: Profile;
  /** Shown instead of the profile's own picture. */
  avatarUrl?: string;
  avatarSize?: number;
  isFollowing?: boolean;
  availableShow?: CurrentShowOf<'liveShow' | 'upcomingShow'>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A user's picture, with `children` beside it. */
export const ProfileHeaderUserInfo = ({
  profile,
  avatarUrl,
  avatarSize,
  isFollowing,
  availableShow,
  style,
  children,
}: ProfileHeaderUserInfoProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[{ flexDirection: 'row', alignItems: 'center', gap: rpx(16) }, style]}>
      <AvatarWithShowBadge
        avatar={avatarUrl ?? profile.avatar}
        size={avatarSize ?? rpx(64)}
        fallbackDisplayName={profileDisplayTextForAvatarFallback(profile)}
        isFollowing={isFollowing}
        type={availableShow?.type}
        startsAt={availableShow?.type === 'upcomingShow' ? availableShow.upcomingShow.startsAt : undefined}
        userInterfaceStyle={useUserInterfaceStyle()}
      />
      <View style={{ flex: 1, gap: rpx(2) }}>{children}</View>
    </View>
  );
};
