import type { PropsWithChildren } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { CountDownBackdrop } from './CountDownBackdrop';
import { useCountDownDefaultSize } from './useCountDownDefaultSize';

type RectangleCountDownContainerProps = PropsWithChildren<{
  size?: { width: number; height: number };
  bgColor?: SharedValue<string>;
  padding?: number;
  borderWidth?: number;
}>;

/** The background of a rectangular countdown. Its right end is round. */
export const RectangleCountDownContainer = ({
  size,
  bgColor,
  padding = 0,
  borderWidth = 0,
  children,
}: RectangleCountDownContainerProps) => {
  const defaultSize = useCountDownDefaultSize();
  const { width, height } = size ?? defaultSize;
  const side = Math.min(width, height) - borderWidth;
  const corners: ViewStyle = {
    borderTopLeftRadius: side / 8,
    borderBottomLeftRadius: side / 8,
    borderTopRightRadius: side / 2,
    borderBottomRightRadius: side / 2,
  };
  return (
    <View style={{ width, height, padding }}>
      <CountDownBackdrop
        bgColor={bgColor}
        borderWidth={borderWidth}
        rimCorners={corners}
        innerCorners={corners}
      />
      {children}
    </View>
  );
};
