import { FlatList, type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { useUserBadges } from './useUserBadges';

interface WiredUserEarnedBadgesProps {
  userId: string;
  onBadgePress: (userBadge: UserBadge) => void;
  style?: StyleProp<ViewStyle>;
}

/** A small row with a user's badges, for a dark background. */
export const WiredUserEarnedBadges = ({ userId, onBadgePress, style }: WiredUserEarnedBadgesProps) => {
  const { rpx } = useResponsiveContext();
  const badges = useUserBadges(userId, []);
  const size = rpx(40);
  if (!badges.length) return null;
  return (
    <View pointerEvents="box-none" style={style}>
      <View pointerEvents="none">
        <Typography.Text semiBold size={rpx(12)} color="white" mb={rpx(6)}>
          Badges
        </Typography.Text>
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={badges}
        keyExtractor={({ id }) => id}
        contentContainerStyle={{ gap: rpx(8) }}
        renderItem={({ item }) => (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={item.badge?.name}
            onPress={() => onBadgePress(item)}
            style={{ overflow: 'hidden' }}
          >
            <KesImage uri={item.badge?.url} resizeMode="contain" style={{ width: size, height: size }} />
          </TouchableOpacity>
        )}
      />
    </View>
  );
};
