import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ChatSession } from '@/api/models/messages';
import { AvatarWithShowBadge } from '@/components/avatars/AvatarWithShowBadge';
import { ChevronIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface SessionCellProps {
  session: ChatSession;
  /** Shown if there is no avatar. */
  initials: string;
  selected: boolean;
  /** Whether the other user is hosting a live show. */
  isLive?: boolean;
  onPress: () => void;
}

export const SessionCell = ({ session, initials, selected, isLive, onPress }: SessionCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-current={selected}
      onPress={onPress}
      style={[
        styles.row,
        { gap: rpx(12), paddingLeft: rpx(12), paddingRight: rpx(6), paddingVertical: rpx(11) },
        selected && styles.selected,
      ]}
    >
      <View pointerEvents="none">
        <AvatarWithShowBadge
          avatar={session.avatar}
          size={rpx(50)}
          type={isLive ? 'liveShow' : undefined}
          fallbackDisplayName={initials}
        />
      </View>
      <Typography.Text semiBold numberOfLines={2} style={styles.name}>
        {session.content}
      </Typography.Text>
      {Number(session.unreadCount) > 0 && (
        <View role="img" aria-label="Unread" style={[styles.dot, { width: rpx(12), height: rpx(12) }]} />
      )}
      <ChevronIcon size={rpx(24)} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  // The margin leaves room for the focus ring.
  row: { flexDirection: 'row', alignItems: 'center', margin: 4, borderRadius: 12 },
  selected: { backgroundColor: 'rgba(228, 255, 95, 0.12)' },
  name: { flex: 1 },
  dot: { borderRadius: 1000, backgroundColor: Colors.Lime },
});
