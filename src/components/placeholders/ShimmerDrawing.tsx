import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';

/** In points from the drawing's upper left corner. */
export interface DrawnShape {
  x: number;
  y: number;
  width: number;
  height: number;
  radius: number;
}
interface ShimmerDrawingProps {
  width: number;
  height: number;
  shapes: DrawnShape[];
  bgColor: string;
  /** The colour of the light that passes over all shapes together. */
  fgColor: string;
  /** How many seconds the light takes to pass. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
}

/** A placeholder for loading content, drawn with the same shapes as the content. */
export const ShimmerDrawing = ({
  width,
  height,
  shapes,
  bgColor,
  fgColor,
  speed = 2,
  style,
}: ShimmerDrawingProps) => {
  const isMotionReduced = useReducedMotion();
  return (
    <View aria-busy aria-label="Loading" style={[{ width, height }, style]}>
      {shapes.map(({ x, y, radius, ...size }) => (
        <View
          key={`${x} ${y}`}
          style={[styles.shape, { left: x, top: y, borderRadius: radius, backgroundColor: bgColor }, size]}
        >
          {!isMotionReduced && (
            <Animated.View style={[motion.light, { left: -x, width, animationDuration: `${speed}s` }]}>
              <LinearGradient
                colors={[bgColor, fgColor, bgColor]}
                start={{ x: 0, y: 0 }}
                end={{ x: 1, y: 0 }}
                style={StyleSheet.absoluteFill}
              />
            </Animated.View>
          )}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ shape: { position: 'absolute', overflow: 'hidden' } });
const motion = css.create({
  light: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
