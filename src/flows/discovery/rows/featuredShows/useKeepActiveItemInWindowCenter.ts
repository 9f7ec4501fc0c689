import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

interface Widths {
  inactiveItemWidth: number;
  /** The strip's padding at both ends, which centres the first and the last item. */
  paddingXSideWidth: number;
}

/** Centres the active item, by scrolling past the items before it. */
export const useKeepActiveItemInWindowCenter = (
  activeIndex: number,
  { inactiveItemWidth, paddingXSideWidth }: Widths,
) => {
  const listRef = useRef<ScrollView>(null);
  const offset = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the centre moves when the window is resized
  useEffect(() => {
    const x = activeIndex * inactiveItemWidth;
    if (Math.abs(offset.current - x) >= 1) listRef.current?.scrollTo({ x });
  }, [activeIndex, inactiveItemWidth, paddingXSideWidth]);
  const onFlatListScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x;
  };
  return { listRef, onFlatListScroll };
};
