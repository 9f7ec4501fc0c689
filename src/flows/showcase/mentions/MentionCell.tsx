/*
 * Draws one row of the mention popup: avatar, name, username and a label that tells where the
 * suggestion comes from. The row keeps no state, and a press hands the whole suggestion back to
 * the parent.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { LiveShowBadge } from '@/components/badges/LiveShowBadge';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { MentionSuggestion, MentionType } from './MentionSuggestion';

interface MentionCellProps {
  mention: MentionSuggestion;
  /**
   * Receives the same object that was passed in, mentionType included, so one handler can serve
   * all the rows.
   */
  onSelect: (mention: MentionSuggestion) => void;
}

/**
 * 'recentlyMentioned' also covers authors of recent comments, whom the viewer may not have
 * mentioned, so the label says no more than "Recent user". A new mention type does not compile
 * until it has a label here.
 */
const origins: Record<MentionType, string> = {
  recentlyMentioned: 'Recent user',
  liveAudience: 'Watching this show',
  followers: 'Followers',
};

export const MentionCell = ({ mention, onSelect }: MentionCellProps) => {
  const { rpx } = useResponsiveContext();
  const { username, mentionType } = mention;
  // Shared by the username and the origin label, so the two keep the same size and color. The
  // username's line is left out when there is none.
  const small = { size: rpx(12), lineHeight: rpx(15), color: Colors.Gray11, numberOfLines: 1 };
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      onPress={() => onSelect(mention)}
      style={[styles.row, { height: rpx(55), paddingHorizontal: rpx(12), gap: rpx(8) }]}
    >
      <UserOrNFTAvatar profile={mention} size={rpx(40)} defaultAvatarTextStyle={{ fontSize: rpx(8) }} />
      <View style={styles.names}>
        <Typography.Text semiBold size={rpx(14)} lineHeight={rpx(18)} color={Colors.White} numberOfLines={1}>
          {fullDisplayName(mention)}
        </Typography.Text>
        {username && <Typography.Text {...small}>{`@${username}`}</Typography.Text>}
      </View>
      <Typography.Text {...small}>{origins[mentionType]}</Typography.Text>
      {mentionType === 'liveAudience' && (
        <LiveShowBadge
          shadowStyle="none"
          contentStyle={{ minHeight: rpx(14), paddingHorizontal: rpx(5) }}
          textStyle={{ fontSize: rpx(8), lineHeight: rpx(12) }}
        />
      )}
    </TouchableOpacity>
  );
};

/**
 * The names take the width that the other parts leave, which pushes the label to the right edge
 * and makes a long name truncate.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  names: { flex: 1 },
});
