import type { ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { AnyVideoContent, type AnyVideoContentProps } from './AnyVideoContent';

interface WiredAnyVideoContentProps extends AnyVideoContentProps {
  index: number;
  /** The player's scroll position in pages; a fraction while it is between two. */
  currentIndexValue: SharedValue<number>;
  /** False for a page that is too far from the current one to be rendered yet. */
  show: boolean;
  style: ViewStyle;
}

/** A page of the player. It fades out while the player scrolls to another one. */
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
