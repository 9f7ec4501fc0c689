import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Profile } from '@/domain/profile/Profile';

/** The other party of an order, in a ring of the order's status colour. */
export const StatusAvatar = ({ profile, color }: { profile: Profile | undefined; color: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Center style={{ width: rpx(44), height: rpx(44), borderRadius: rpx(22), backgroundColor: color }}>
      <Avatar
        size={rpx(40)}
        avatar={profile?.avatar}
        fallback={<DefaultAvatar profile={profile} textStyle={{ fontSize: rpx(16), lineHeight: rpx(22) }} />}
      />
    </Center>
  );
};
