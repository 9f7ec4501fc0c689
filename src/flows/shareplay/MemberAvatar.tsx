import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';
import type { Profile } from '@/domain/profile/Profile';

export const MemberAvatar = ({ profile, size }: { profile: Profile; size: number }) => (
  <Avatar
    avatar={profile.avatar}
    size={size}
    style={[Shadow1Style, { borderWidth: size > 30 ? 2 : 1, borderColor: Colors.White }]}
    fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: size * 0.36 }} />}
  />
);
