import { memo, type ReactNode, useMemo, useState } from 'react';
import { type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { WiredAutoDismissible } from '@/flows/showcase/commentMenu/WiredAutoDismissible';
import type { BubbleGradient, BubblePaint } from './bubbleStyles';
import { makeBubble } from './makeBubble';

export interface BubbleViewProps {
  stroke?: BubblePaint;
  fill?: BubblePaint;
  strokeWidth?: number;
  cornerRadius?: number;
  tipOffset?: number;
  tipWidth?: number;
  tipAngleAlphaDeg?: number;
  tipAngleBetaDeg?: number;
  style?: StyleProp<ViewStyle>;
  onLayout?: (layout: LayoutRectangle, tipHeight: number) => void;
  children: ReactNode;
}

const deg2rad = (degrees: number) => (degrees * Math.PI) / 180;

const toPaint = (paint: BubblePaint, gradients: BubbleGradient[]) => {
  if (typeof paint === 'string') return paint;
  if (!gradients.some(({ name }) => name === paint.name)) gradients.push(paint);
  return `url(#${paint.name})`;
};

/** A speech bubble that fits its content. */
export const BubbleView = memo(
  ({
    stroke = '#000',
    fill = 'rgba(0, 0, 0, 0.5)',
    strokeWidth = 1,
    cornerRadius = 18,
    tipOffset = 48,
    tipWidth = 42,
    tipAngleAlphaDeg = 75,
    tipAngleBetaDeg = 30,
    style,
    onLayout,
    children,
  }: BubbleViewProps) => {
    const [content, setContent] = useState<LayoutRectangle>();
    const shape = useMemo(
      () =>
        content &&
        makeBubble(
          content.width,
          content.height,
          cornerRadius,
          strokeWidth / 2,
          tipOffset,
          tipWidth,
          deg2rad(tipAngleAlphaDeg),
          deg2rad(tipAngleBetaDeg),
          4,
          2,
        ),
      [content, cornerRadius, strokeWidth, tipOffset, tipWidth, tipAngleAlphaDeg, tipAngleBetaDeg],
    );
    const paints = useMemo(() => {
      const gradients: BubbleGradient[] = [];
      return { stroke: toPaint(stroke, gradients), fill: toPaint(fill, gradients), gradients };
    }, [stroke, fill]);
    return (
      <View pointerEvents="box-none" style={[style, { paddingBottom: shape?.tipHeight }]}>
        <WiredAutoDismissible />
        {shape && (
          <View
            pointerEvents="none"
            style={StyleSheet.absoluteFill}
            onLayout={({ nativeEvent }) => onLayout?.(nativeEvent.layout, shape.tipHeight)}
          >
            <Svg width={shape.width} height={shape.height} viewBox={`0 0 ${shape.width} ${shape.height}`}>
              <Defs>
                {paints.gradients.map(({ name, direction: [x1, y1, x2, y2], stops }) => (
                  <LinearGradient key={name} id={name} {...{ x1, y1, x2, y2 }}>
                    {stops.map(([offset, color]) => (
                      <Stop key={offset} offset={offset} stopColor={color} />
                    ))}
                  </LinearGradient>
                ))}
              </Defs>
              <Path d={shape.d} stroke={paints.stroke} strokeWidth={strokeWidth} fill={paints.fill} />
            </Svg>
          </View>
        )}
        <View
          pointerEvents="box-none"
          onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setContent(layout)}
        >
          {children}
        </View>
      </View>
    );
  },
);
