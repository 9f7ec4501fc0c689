import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { CountDownBackdrop } from './CountDownBackdrop';

export const DEFAULT_CIRCLE_WIDTH = 2;

export type CircleCountdownContainerProps = PropsWithChildren<{
  size?: number;
  bgColor?: SharedValue<string>;
  /** Between the edge of the background and the track. */
  padding?: number;
  borderWidth?: number;
  /** Width of the track. */
  circleWidth?: number;
  innerRingView?: ReactNode;
}>;

export const CircleCountdownContainer = ({
  size,
  bgColor,
  padding = 0,
  borderWidth = 0,
  circleWidth,
  innerRingView,
  children,
}: CircleCountdownContainerProps) => {
  const { rpx } = useResponsiveContext();
  const side = size ?? rpx(50);
  const corners = { borderRadius: (side - borderWidth) / 2 };
  const track = { inset: borderWidth + padding, borderWidth: circleWidth || DEFAULT_CIRCLE_WIDTH };
  return (
    <View style={{ width: side, height: side }}>
      <CountDownBackdrop
        bgColor={bgColor}
        borderWidth={borderWidth}
        rimCorners={{ borderRadius: side / 2 }}
        innerCorners={corners}
      />
      <View style={[styles.track, corners, track]}>{innerRingView}</View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  track: { position: 'absolute', overflow: 'hidden', borderColor: 'rgba(0, 0, 0, 0.6)' },
});
