import { LinearGradient } from 'expo-linear-gradient';
import { memo, useState } from 'react';
import type { ColorValue, LayoutChangeEvent, ViewProps, ViewStyle } from 'react-native';
import { backgroundZIndex } from './backgroundZIndex';

type GradientColors = readonly [ColorValue, ColorValue, ...ColorValue[]];

interface GradientBorderProps extends Pick<ViewProps, 'onLayout' | 'style' | 'children'> {
  colors: GradientColors;
  innerBgColor: ColorValue | GradientColors;
  borderWidth?: number;
  borderRadius?: number;
  locations?: readonly [number, number, ...number[]];
}

const top = { x: 0.5, y: 0 };
const bottom = { x: 0.5, y: 1 };

const isGradient = (color: ColorValue | GradientColors): color is GradientColors => Array.isArray(color);

/** A box whose border is a gradient from top to bottom. */
export const GradientBorder = memo(
  ({
    colors,
    innerBgColor,
    borderWidth = 1,
    borderRadius,
    locations,
    onLayout,
    style,
    children,
  }: GradientBorderProps) => {
    const [growth, setGrowth] = useState(1);
    // A smaller box needs a rounder corner to stay parallel to the outer one.
    const fitInside = (event: LayoutChangeEvent) => {
      const { height } = event.nativeEvent.layout;
      if (height === 0) return;
      const innerHeight = height - 2 * borderWidth;
      setGrowth(innerHeight === 0 ? 1 : height / innerHeight);
      onLayout?.(event);
    };
    const edge: ViewStyle = { padding: borderWidth };
    if (borderRadius !== undefined) edge.borderRadius = borderRadius + borderWidth;
    return (
      <LinearGradient
        colors={colors}
        locations={locations}
        start={top}
        end={bottom}
        onLayout={fitInside}
        style={[style, edge]}
      >
        <LinearGradient
          colors={isGradient(innerBgColor) ? innerBgColor : [innerBgColor, innerBgColor]}
          start={top}
          end={bottom}
          style={{
            position: 'absolute',
            zIndex: backgroundZIndex,
            top: borderWidth,
            right: borderWidth,
            bottom: borderWidth,
            left: borderWidth,
            borderRadius: (borderRadius ?? 0) * growth,
          }}
        />
        {children}
      </LinearGradient>
    );
  },
);
