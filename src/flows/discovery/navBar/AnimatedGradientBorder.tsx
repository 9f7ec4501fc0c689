import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';

interface AnimatedGradientBorderProps {
  colors: readonly [string, string];
  borderWidth: number;
  /** Radius of the outer edge. */
  borderRadius: number;
  /** Background colour inside the border, which changes without a re-render. */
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
