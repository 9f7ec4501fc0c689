import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

interface PagingIndicatorsProps {
  total: number;
  current: number;
  style?: StyleProp<ViewStyle>;
}

export const PagingIndicators = memo(({ total, current, style }: PagingIndicatorsProps) => {
  const { rpx } = useResponsiveContext();
  const pill = { height: rpx(16), borderRadius: rpx(8), padding: rpx(4), gap: rpx(4), marginTop: rpx(8) };
  const dot = { width: rpx(8), height: rpx(8), borderRadius: rpx(4) };
  return (
    <View style={[styles.pill, pill, style]}>
      {Array.from({ length: total }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: dots have no identity but their place
        <View key={index} style={[dot, index === current ? styles.current : styles.other]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignSelf: 'center', backgroundColor: 'rgba(128, 128, 128, 0.3)' },
  current: { backgroundColor: Colors.Lime },
  other: { backgroundColor: 'rgba(217, 217, 217, 0.4)' },
});
