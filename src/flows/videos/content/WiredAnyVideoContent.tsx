import type { ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnyVideoContent, type AnyVideoContentProps } from './AnyVideoContent';

interface WiredAnyVideoContentProps extends AnyVideoContentProps {
  index: number;
  /** Where the player stands, in pages: a fraction between two. */
  currentIndexValue: SharedValue<number>;
  /** False for a page that is too far away to be made ready. */
  show: boolean;
  style: ViewStyle;
}

/** A page of the player. It fades while another takes its place. */
export const WiredAnyVideoContent = ({
  index,
  currentIndexValue,
  show,
  style,
  ...content
}: WiredAnyVideoContentProps) => {
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(currentIndexValue.value, [index - 1, index, index + 1], [0, 1, 0], 'clamp'),
  }));
  return <Animated.View style={[style, fading]}>{show && <AnyVideoContent {...content} />}</Animated.View>;
};
