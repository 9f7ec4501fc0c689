import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export const EventNameSquareBadge = memo(
  ({ name, style }: { name: string; style?: StyleProp<ViewStyle> }) => {
    const { rpx } = useResponsiveContext();
    const room = { paddingVertical: rpx(6), paddingHorizontal: rpx(10), borderRadius: rpx(4) };
    return (
      <View style={[styles.background, room, style]}>
        <Typography.Text bold size={rpx(10)} lineHeight={rpx(14)} color={Colors.White} numberOfLines={1}>
          {name}
        </Typography.Text>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  background: { overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
