import { format } from 'date-fns/format';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { GiveawayEntrant } from '@/domain/giveaway/GiveawayEntrant';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';

const winner = { text: 'WINNER', color: '#B84BD3' };
const tags = {
  notWinner: undefined,
  processing: winner,
  confirm: winner,
  reject: { text: 'REJECTED', color: '#FC344D' },
};

interface EntryItemProps {
  entry: GiveawayEntrant;
  onPress?: (entry: GiveawayEntrant) => void;
}

export const EntryItem = ({ entry, onPress }: EntryItemProps) => {
  const { rpx } = useResponsiveContext();
  const { userProfile, joinedAt, winnerStatus } = entry;
  const tag = tags[winnerStatus];
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={() => onPress?.(entry)}
      style={[styles.row, { paddingVertical: rpx(10), paddingHorizontal: rpx(15), gap: rpx(6) }]}
    >
      <Avatar avatar={userProfile.avatar} size={rpx(50)} fallback={<DefaultAvatar profile={userProfile} />} />
      <View style={[styles.words, { marginLeft: rpx(4) }]}>
        <Typography.Label semiBold color={Colors.Gray7}>
          {format(joinedAt, 'PP')}
        </Typography.Label>
        <Typography.Text semiBold numberOfLines={1}>
          {fullDisplayName(userProfile)}
        </Typography.Text>
      </View>
      {tag && (
        <Typography.Label bold color={tag.color}>
          {tag.text}
        </Typography.Label>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.White },
  words: { flex: 1 },
});
