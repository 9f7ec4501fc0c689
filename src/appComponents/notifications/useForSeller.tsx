import { WiredAvatar } from '@/appComponents/avatars/WiredAvatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

/** The content of the notification prompt for a user who has just followed this seller. */
export const useForSeller = (seller: Profile) => {
  const { rpx } = useResponsiveContext();
  const initials = <DefaultAvatar profile={seller} textStyle={{ fontSize: rpx(16) }} />;
  return {
    image: <WiredAvatar avatar={seller.avatar} size="large" type="live" fallback={initials} />,
    description: `Never miss ${screenNameOrNicknameWithInitial(seller)} shows by enabling notifications`,
  };
};
