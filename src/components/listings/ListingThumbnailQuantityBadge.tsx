import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BadgeText } from './BadgeText';

interface ListingThumbnailQuantityBadgeProps {
  count: number;
  suffix?: string;
  style?: StyleProp<ViewStyle>;
}

export const ListingThumbnailQuantityBadge = memo(
  ({ count, suffix, style }: ListingThumbnailQuantityBadgeProps) => {
    const { rpx } = useResponsiveContext();
    const pill = { height: rpx(24), minWidth: rpx(24), paddingHorizontal: rpx(8), borderRadius: rpx(12) };
    return (
      <View style={[styles.background, pill, style]}>
        <BadgeText>
          {[Math.max(count, 0), suffix].filter((part) => part !== undefined && part !== '').join(' ')}
        </BadgeText>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  background: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
