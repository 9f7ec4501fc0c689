import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface ProgressLineProps {
  /** From 0 to 1. */
  progress: number;
  style?: StyleProp<ViewStyle>;
}

/** How far a flow of several steps has come. */
export const ProgressLine = ({ progress, style }: ProgressLineProps) => {
  const [width, setWidth] = useState(0);
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.value = withTiming(progress, { duration: 250, easing: Easing.linear });
  }, [shown, progress]);
  const filled = useAnimatedStyle(() => ({ width: shown.value * width }));
  return (
    <View
      role="progressbar"
      aria-label="Progress"
      aria-valuenow={100 * progress}
      style={[styles.track, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.filled, filled]}>
        <LinearGradient
          colors={['#96FF24', '#C5FE00']}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={{ width, height: 5 }}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  track: { height: 5, backgroundColor: '#282828' },
  filled: { height: 5, overflow: 'hidden' },
});
