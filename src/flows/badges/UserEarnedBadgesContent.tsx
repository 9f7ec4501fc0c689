import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { UserEarnedBadgeList, type UserEarnedBadgeListProps } from './UserEarnedBadgeList';

interface UserEarnedBadgesContentProps extends Omit<UserEarnedBadgeListProps, 'width' | 'style'> {
  profile: Profile;
  containerWidth: number;
}

/** The number of columns is fixed: in a wider grid the cards would only get larger. */
const WIDEST_GRID = 520;

/** The user's name and picture, the number of badges, and the grid of all badges. */
export const UserEarnedBadgesContent = ({
  profile,
  containerWidth,
  ...list
}: UserEarnedBadgesContentProps) => {
  const { rpx } = useResponsiveContext();
  const width = Math.min(containerWidth, rpx(WIDEST_GRID));
  const storeCount = new Set(list.badges.map(({ storeId }) => storeId)).size;
  return (
    <View style={styles.fill}>
      <View
        style={[styles.header, { paddingTop: rpx(16), paddingBottom: rpx(8), paddingHorizontal: rpx(48) }]}
      >
        <Avatar avatar={profile.avatar} size={rpx(64)} fallback={<DefaultAvatar profile={profile} />} />
        <Typography.Title level={3} align="center" numberOfLines={2} mt={rpx(10)}>
          {`${screenNameOrNicknameWithInitial(profile)}'s Badges`}
        </Typography.Title>
        <Typography.Text size={rpx(12)} opacity={0.6} mt={rpx(2)}>
          {`${storeCount} Stores ${list.badges.length} Medals`}
        </Typography.Text>
      </View>
      <UserEarnedBadgeList {...list} width={width} style={[styles.list, { width }]} />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { flex: 1, alignSelf: 'center' },
  header: { alignItems: 'center' },
});
