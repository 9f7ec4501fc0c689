import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

interface Widths {
  inactiveItemWidth: number;
  /** With this much room before it, the first item stands in the middle. */
  paddingXSideWidth: number;
}

/** Scrolls a strip by the width of the items before the active one. */
export const useKeepActiveItemInWindowCenter = (
  activeIndex: number,
  { inactiveItemWidth, paddingXSideWidth }: Widths,
) => {
  const listRef = useRef<ScrollView>(null);
  const offset = useRef(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another window has another middle
  useEffect(() => {
    const x = activeIndex * inactiveItemWidth;
    if (Math.abs(offset.current - x) >= 1) listRef.current?.scrollTo({ x });
  }, [activeIndex, inactiveItemWidth, paddingXSideWidth]);
  const onFlatListScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.x;
  };
  return { listRef, onFlatListScroll };
};
