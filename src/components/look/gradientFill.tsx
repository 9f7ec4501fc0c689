import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

const topLeft = { x: 0, y: 0 };
const bottomRight = { x: 1, y: 1 };

/** Makes a container filled with one gradient, from its top left corner to the bottom right one. */
export const gradientFill =
  (...colors: [ColorValue, ColorValue, ...ColorValue[]]) =>
  ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
    <LinearGradient colors={colors} start={topLeft} end={bottomRight} style={style}>
      {children}
    </LinearGradient>
  );
