import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useTheme } from '@/components/look/useTheme';

const LENGTH = 220;

/** Fills from 0 to 1 along the lower edge of its card. */
export const ProgressBar = ({ progress }: { progress: SharedValue<number> }) => {
  const { rpx } = useResponsiveContext();
  const { primaryLightColor } = useTheme().colors;
  const length = rpx(LENGTH);
  const slide = useAnimatedStyle(
    () => ({ transform: [{ translateX: (progress.value - 1) * length }] }),
    [length],
  );
  const corner = rpx(3);
  return (
    <View
      style={[
        styles.track,
        {
          height: rpx(3),
          left: rpx(10),
          right: rpx(10),
          borderBottomLeftRadius: corner,
          borderBottomRightRadius: corner,
        },
      ]}
    >
      <Animated.View style={[styles.bar, { backgroundColor: primaryLightColor }, slide]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { position: 'absolute', bottom: 0, overflow: 'hidden' },
  bar: { flex: 1 },
});
