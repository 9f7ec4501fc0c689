import { ScrollView } from 'react-native';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { profileOfMember } from '@/domain/shareplay/SharePlaySession';
import { MemberAvatar } from '@/flows/shareplay/MemberAvatar';
import { useShareSessionMembers } from '@/services/shareplay/sessionStreams';

const Member = withErrorBoundary(({ profile }: { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Center role="listitem" style={{ width: rpx(70), paddingHorizontal: rpx(3), gap: rpx(3) }}>
      <MemberAvatar profile={profile} size={rpx(50)} />
      <Typography.Label size={rpx(11)} numberOfLines={1}>
        {screenNameOrNicknameWithInitial(profile)}
      </Typography.Label>
    </Center>
  );
});

export const UserSection = ({ sessionId }: { sessionId: string }) => {
  const { rpx } = useResponsiveContext();
  const members = useShareSessionMembers(sessionId).map(profileOfMember);
  return (
    <ScrollView horizontal role="list" showsHorizontalScrollIndicator={false} style={{ height: rpx(80) }}>
      {members.map((member) => (
        <Member key={member.id} profile={member} />
      ))}
    </ScrollView>
  );
};
