import type { StyleProp, ViewStyle } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { AvatarWithShowBadge } from '@/components/avatars/AvatarWithShowBadge';
import type { Profile } from '@/domain/profile/Profile';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';

interface AvatarOfFoundUserProps {
  uid: string;
  profile?: Profile;
  show?: CurrentShowOf<'liveShow' | 'upcomingShow'>;
  size: number;
  badgeStyle?: StyleProp<ViewStyle>;
}

export const AvatarOfFoundUser = ({ uid, profile, show, size, badgeStyle }: AvatarOfFoundUserProps) => (
  <AvatarWithShowBadge
    size={size}
    avatar={profile?.avatar}
    isFollowing={useCommonAPI().useIsFollowing(uid)}
    fallbackDisplayName={profile && profileDisplayTextForAvatarFallback(profile)}
    type={show?.type}
    startsAt={show?.type === 'upcomingShow' ? show.upcomingShow.startsAt : undefined}
    userInterfaceStyle="dark"
    badgeStyle={badgeStyle}
  />
);
