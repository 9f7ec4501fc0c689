import { ScrollView } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { profileOfMember } from '@/domain/shareplay/SharePlaySession';
import { MemberAvatar } from '@/flows/shareplay/MemberAvatar';
import { useShareSessionMembers } from '@/services/shareplay/sessionStreams';

export const UserSection = ({ sessionId }: { sessionId: string }) => {
  const { rpx } = useResponsiveContext();
  const members = useShareSessionMembers(sessionId).map(profileOfMember);
  return (
    <ScrollView horizontal role="list" showsHorizontalScrollIndicator={false} style={{ height: rpx(80) }}>
      {members.map((member) => (
        <Center
          key={member.id}
          role="listitem"
          style={{ width: rpx(70), paddingHorizontal: rpx(3), gap: rpx(3) }}
        >
          <MemberAvatar profile={member} size={rpx(50)} />
          <Typography.Label size={rpx(11)} numberOfLines={1}>
            {screenNameOrNicknameWithInitial(member)}
          </Typography.Label>
        </Center>
      ))}
    </ScrollView>
  );
};
