import { useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

export interface StartLiveShoppingButtonProps {
  onPress: () => void;
  scaled: Rpx;
  /** How much of the button is darkened, from 0 to 1. Without it, the whole button is. */
  progress?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

export const StartLiveShoppingButton = ({
  onPress,
  scaled,
  progress,
  style,
}: StartLiveShoppingButtonProps) => {
  const [width, setWidth] = useState(0);
  const height = scaled(50, { ignoreHeight: true });
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateX: progress ? (progress.value - 1) * width : 0 }],
  }));
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={onPress}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.bar, { height, borderRadius: height / 2 }, style]}
    >
      <Typography.Text semiBold color="black" size={scaled(16)} lineHeight={scaled(22)}>
        Start Live Shopping
      </Typography.Text>
      {width > 0 && <Animated.View style={[styles.shade, shift]} />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.Lime,
  },
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    pointerEvents: 'none',
  },
});
