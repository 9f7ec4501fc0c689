import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { WiredSendMessageButton } from '@/appComponents/chat/WiredSendMessageButton';
import { AvatarWithShowBadge } from '@/components/avatars/AvatarWithShowBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { SendMessageHandle } from '@/components/navigation/chatParams';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import { chatColors } from '@/flows/community/chat/chatColors';

const Row = ({ item, isLive, onPress }: { item: Profile; isLive: boolean; onPress: () => void }) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { gap: rpx(12), marginHorizontal: rpx(16), paddingVertical: rpx(12) }]}
    >
      <View pointerEvents="none">
        <AvatarWithShowBadge
          avatar={item.avatar}
          size={rpx(50)}
          type={isLive ? 'liveShow' : undefined}
          fallbackDisplayName={profileDisplayTextForAvatarFallback(item)}
          badgeContainerCss={{ bottom: -rpx(7), height: rpx(16) }}
          badgeContentCss={{ minHeight: rpx(16) }}
        />
      </View>
      <Typography.Text semiBold numberOfLines={1} color={Colors.Gray6} style={styles.name}>
        {nicknameWithInitial(item)}
      </Typography.Text>
    </TouchableOpacity>
  );
};

interface SearchResultCellProps {
  item: Profile;
  onPress: (item: Profile, handle: SendMessageHandle) => void;
  onLeaveMessage: (userId: string) => void;
}

/** Renders nothing for the signed-in user, nor for the user whose chat room is open. */
export const SearchResultCell = ({ item, onPress, onLeaveMessage }: SearchResultCellProps) => (
  <WiredSendMessageButton
    targetUserId={item.id}
    onPress={(handle) => onPress(item, handle)}
    onLeaveMessage={onLeaveMessage}
  >
    {({ liveStream, onPress }) => <Row item={item} isLive={Boolean(liveStream)} onPress={onPress} />}
  </WiredSendMessageButton>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: chatColors.line,
  },
  name: { flex: 1 },
});
