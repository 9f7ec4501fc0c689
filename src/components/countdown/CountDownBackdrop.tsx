import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface CountDownBackdropProps {
  /** Width of the rim. */
  borderWidth: number;
  bgColor?: SharedValue<string>;
  rimCorners: ViewStyle;
  innerCorners: ViewStyle;
}

const BACKGROUND = 'rgba(0, 0, 0, 0.8)';

/** A background whose colour can be animated, inside a rim that fades from white to black. */
export const CountDownBackdrop = ({
  borderWidth,
  bgColor,
  rimCorners,
  innerCorners,
}: CountDownBackdropProps) => {
  const background = useAnimatedStyle(() => ({ backgroundColor: bgColor?.get() || BACKGROUND }));
  const inside = [styles.layer, innerCorners, { inset: borderWidth }];
  return (
    <>
      <LinearGradient colors={['#fff', BACKGROUND]} style={[styles.layer, styles.rim, rimCorners]} />
      <View style={[inside, styles.white]} />
      <Animated.View style={[inside, background]} />
    </>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', overflow: 'hidden' },
  rim: { inset: 0 },
  white: { backgroundColor: '#fff' },
});
