import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type Orientation = 'horizontal' | 'vertical';

/** Tolerance for rounded sizes: a point of hidden content doesn't count. */
const ROUNDING = 1;

/** Returns three handlers for a scroll view, and whether there is more content beyond its far edge. */
export const useScrollableMask = ({ orientation }: { orientation: Orientation }) => {
  const [visible, setVisible] = useState(0);
  const [content, setContent] = useState(0);
  const [offset, setOffset] = useState(0);
  const isHorizontal = orientation === 'horizontal';
  return {
    showTrailingMask: visible > 0 && content - offset - visible > ROUNDING,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setVisible(isHorizontal ? layout.width : layout.height),
    onContentSizeChange: (width: number, height: number) => setContent(isHorizontal ? width : height),
    onScroll: ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setOffset(isHorizontal ? contentOffset.x : contentOffset.y),
  };
};
