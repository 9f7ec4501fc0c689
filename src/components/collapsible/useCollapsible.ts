import { useCallback, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const timing = { duration: 150, easing: Easing.inOut(Easing.linear) };

/** Folds and unfolds content of any height; starts open. */
export const useCollapsible = () => {
  const progress = useSharedValue(1);
  const contentHeight = useSharedValue(0);
  const isClosing = useRef(false);
  const [isOpen, setIsOpen] = useState(true);

  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => {
      contentHeight.value = nativeEvent.layout.height;
    },
    [contentHeight],
  );
  const onPress = useCallback(() => {
    isClosing.current = progress.value > 0 && !isClosing.current;
    setIsOpen(!isClosing.current);
    progress.value = withTiming(isClosing.current ? 0 : 1, timing);
  }, [progress]);

  const animatedStyle = useAnimatedStyle(() =>
    contentHeight.value === 0 ? {} : { height: progress.value * contentHeight.value },
  );
  const caretStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${180 * (1 - progress.value)}deg` }],
  }));
  return { onLayout, progress, onPress, animatedStyle, caretStyle, isOpen };
};
