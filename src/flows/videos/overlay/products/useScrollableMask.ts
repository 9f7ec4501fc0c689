import { useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export type Orientation = 'horizontal' | 'vertical';

/** Screens round: less than a point beyond the edge is nothing to scroll to. */
const ROUNDING = 1;

/** Follows a scroll view through the three handlers, and tells whether content lies beyond its far edge. */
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
