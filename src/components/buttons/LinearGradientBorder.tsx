import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { backgroundZIndex } from './backgroundZIndex';

interface LinearGradientBorderProps {
  borderWidth?: number;
  borderRadius?: number;
  insideBackgroundColor?: ColorValue;
  linerGradientColors: readonly [ColorValue, ColorValue];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A box with a plain background and a gradient border of two colours. */
export const LinearGradientBorder = ({
  borderWidth = 1,
  borderRadius = 0,
  insideBackgroundColor,
  linerGradientColors,
  style,
  children,
}: LinearGradientBorderProps) => (
  <LinearGradient colors={linerGradientColors} style={[{ padding: borderWidth, borderRadius }, style]}>
    <View
      style={{
        position: 'absolute',
        zIndex: backgroundZIndex,
        top: borderWidth,
        right: borderWidth,
        bottom: borderWidth,
        left: borderWidth,
        borderRadius: Math.max(0, borderRadius - borderWidth),
        backgroundColor: insideBackgroundColor,
      }}
    />
    {children}
  </LinearGradient>
);
