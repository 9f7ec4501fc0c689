import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

/** State and animated styles of a list that unfolds beneath its row. While open, the list is as high as its content. */
export const useDropList = () => {
  const [isOpen, setIsOpen] = useState(false);
  const [height, setHeight] = useState(0);
  /** From 0 (closed) to 1 (open). */
  const openness = useSharedValue(0);
  const shownHeight = useSharedValue(0);
  useEffect(() => {
    openness.value = withTiming(Number(isOpen), { duration: 200, easing: Easing.linear });
    shownHeight.value = withTiming(isOpen ? height : 0, { duration: 200, easing: Easing.linear });
  }, [isOpen, height, openness, shownHeight]);
  return {
    isOpen,
    toggle: () => setIsOpen((wasOpen) => !wasOpen),
    /** For the content, which must be positioned absolutely in the frame, so that it always has its full height. */
    onContentLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
    frameStyle: useAnimatedStyle(() => ({ height: shownHeight.value, opacity: openness.value })),
    arrowStyle: useAnimatedStyle(() => ({ transform: [{ rotate: `${openness.value * 180}deg` }] })),
  };
};
