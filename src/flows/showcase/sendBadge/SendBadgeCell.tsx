import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { BadgeDropShadow } from '@/components/badges/BadgeDropShadow';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { StoreBadge } from '@/domain/badge/StoreBadge';

const GREY = '#BFBFBF';

interface SendBadgeCellProps {
  badge: StoreBadge;
  isSelected: boolean;
  badgeSize: number;
  onPress: (badge: StoreBadge) => void;
  style?: StyleProp<ViewStyle>;
}

export const SendBadgeCell = ({ badge, isSelected, badgeSize, onPress, style }: SendBadgeCellProps) => {
  const { rpx } = useResponsiveContext();
  const { name, url, assignedCount = 0, limitCount } = badge;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      aria-label={name}
      onPress={() => onPress(badge)}
      style={[styles.tile, { borderRadius: rpx(10) }, isSelected && styles.selected, style]}
    >
      <KesImage uri={url} resizeMode="contain" style={{ width: badgeSize, height: badgeSize }} />
      <BadgeDropShadow width={rpx(58)} style={{ marginTop: -rpx(8) }} />
      <Typography.Text bold align="center" numberOfLines={2} size={rpx(12)} lineHeight={rpx(16)} color={GREY}>
        {name}
      </Typography.Text>
      <Typography.Text semiBold size={rpx(10)} lineHeight={rpx(15)} color={GREY}>
        {limitCount === undefined ? assignedCount : `${assignedCount}/${limitCount}`}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: '#434343',
  },
  selected: { borderWidth: 3, borderColor: Colors.Lime },
});
