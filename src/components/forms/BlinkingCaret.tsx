import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** The caret in a cell of a code input, whose real text field is hidden. */
export const BlinkingCaret = ({ height, color }: { height: number; color: string }) => {
  const opacity = useSharedValue(1);
  useEffect(() => {
    const hold = { duration: 450 };
    opacity.value = withRepeat(withSequence(withTiming(1, hold), withTiming(0, { duration: 150 })), -1, true);
    return () => cancelAnimation(opacity);
  }, [opacity]);
  const blinking = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View style={[styles.caret, { height, backgroundColor: color }, blinking]} />;
};

const styles = StyleSheet.create({ caret: { position: 'absolute', width: 2, borderRadius: 1 } });
