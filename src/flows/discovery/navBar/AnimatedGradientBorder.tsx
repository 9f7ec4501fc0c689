import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';

interface AnimatedGradientBorderProps {
  colors: readonly [string, string];
  borderWidth: number;
  /** Of the outer edge. */
  borderRadius: number;
  /** Fills the ring without a render. */
  innerBgColor: DerivedValue<string>;
}

export const AnimatedGradientBorder = ({
  colors,
  borderWidth,
  borderRadius,
  innerBgColor,
  children,
}: PropsWithChildren<AnimatedGradientBorderProps>) => {
  const fill = useAnimatedStyle(() => ({ backgroundColor: innerBgColor.value }));
  return (
    <LinearGradient colors={colors} style={{ padding: borderWidth, borderRadius }}>
      <Animated.View style={[styles.inside, { borderRadius: borderRadius - borderWidth }, fill]}>
        {children}
      </Animated.View>
    </LinearGradient>
  );
};

const styles = StyleSheet.create({ inside: { overflow: 'hidden' } });
