import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';

const kMaxScale = 1.5;
const small = { transform: [{ scale: 1 }], opacity: 0.5 };
const large = { transform: [{ scale: kMaxScale }], opacity: 1 };

/** Each dot starts to grow a quarter of the cycle after the one before it. */
const waves = [0, 25, 50].map((start) =>
  css.keyframes({ [`${start}%`]: small, [`${start + 25}%`]: large, [`${start + 50}%`]: small }),
);

export const ActivityIndicatorEllipsis = memo(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const dot = { width: rpx(4), height: rpx(4), borderRadius: rpx(2), marginHorizontal: rpx(4) };
  return (
    <View role="progressbar" aria-label="Loading" style={[styles.dots, style]}>
      {waves.map((animationName, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the dots never change their order
        <Animated.View key={place} style={[motion.dot, dot, { animationName }]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
const motion = css.create({
  dot: {
    ...small,
    backgroundColor: Colors.Lime,
    animationDuration: 1000,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
