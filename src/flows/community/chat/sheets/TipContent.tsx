import type { PropsWithChildren } from 'react';
import { AvatarWithShowBadge } from '@/components/avatars/AvatarWithShowBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import type { Timestamp } from '@/domain/basics/Timestamp';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';

interface TipContentProps extends PropsWithChildren {
  profile: Profile | null;
  showType?: 'liveShow' | 'upcomingShow';
  /** When the upcoming show starts. */
  startsAt?: Timestamp;
  /** Margin above the text, before scaling with `rpx`. */
  space?: number;
}

/** The avatar and name of the user to chat with, and an explanation below. */
export const TipContent = ({ profile, showType, startsAt, space = 18, children }: TipContentProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <PanelScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ alignItems: 'center', paddingHorizontal: rpx(30), paddingVertical: rpx(10) }}
    >
      <AvatarWithShowBadge
        avatar={profile?.avatar}
        size={rpx(70)}
        type={showType}
        startsAt={startsAt}
        fallbackDisplayName={profileDisplayTextForAvatarFallback(profile)}
      />
      <Typography.Text bold align="center" mt={rpx(showType ? 18 : 8)}>
        {profile && nicknameWithInitial(profile)}
      </Typography.Text>
      <Typography.Text semiBold align="center" color={Colors.Gray5} mt={rpx(space)}>
        {children}
      </Typography.Text>
    </PanelScrollView>
  );
};
