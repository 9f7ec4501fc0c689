import { View } from 'react-native';
import { useUnreadMessageCount } from '@/appComponents/chat/useUnreadMessageCount';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { TouchableLink } from '@/components/buttons/TouchableLink';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { Profile } from '@/domain/profile/Profile';

interface HeaderLinkProps {
  text: string;
  /** Font size, in design units. */
  size?: number;
  onPress: () => void;
}

export const HeaderLink = ({ text, size = 12, onPress }: HeaderLinkProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableLink
      text={text}
      hitSlop={8}
      onPress={onPress}
      textStyle={{ color: Colors.Lime, fontSize: rpx(size), lineHeight: rpx(size * 1.5) }}
    />
  );
};

const MessagesLink = ({ userId }: { userId: string }) => {
  const { push } = useAppModalNavigation();
  const { count } = useUnreadMessageCount(userId);
  return (
    <>
      <Typography.Text color={Colors.Lime}>·</Typography.Text>
      <HeaderLink text={count > 0 ? `Messages (${count})` : 'Messages'} onPress={() => push('messages')} />
    </>
  );
};

/** Links to the signed-in user's profile and messages. */
export const HeaderLinks = ({ profile }: { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  const openUserProfile = useOpenUserProfile();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: rpx(6) }}>
      <HeaderLink text="View Profile" onPress={() => void openUserProfile({ profile })} />
      <MessagesLink userId={profile.id} />
    </View>
  );
};
