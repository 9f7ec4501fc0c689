import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Tolerance at both ends, because browsers round the sizes. */
const END_DISTANCE = 1;

/** Index of the item to which the row is scrolled; half-way between two it is still the earlier one. */
export const calcFocusedIndex = (offset: number, itemWidth: number) =>
  Math.max(0, Math.ceil(offset / itemWidth - 0.5));

interface ContentPagingOptions {
  itemWidth?: number;
  onFocusedIndexChange?: (index: number) => void;
  onLoadMore?: () => void;
}

/** Tracks a row's scroll position without re-rendering the row on every scroll event. */
export const useContentPaging = ({
  itemWidth = 1,
  onFocusedIndexChange,
  onLoadMore,
}: ContentPagingOptions = {}) => {
  const [pageIndex, setPageIndex] = useState(0);
  const measures = useRef({ containerWidth: 0, contentWidth: 0, offset: 0 });
  const focusedIndex = useRef<number>(undefined);
  /** The content's width at the last `onLoadMore`: a loading tile that comes and goes must not trigger another. */
  const reachedEnd = useRef<number>(undefined);
  const [canScroll, setCanScroll] = useState({ left: false, right: false });

  const checkEnds = usePersistFn((hasScrolled = false) => {
    const { containerWidth, contentWidth, offset } = measures.current;
    if (!containerWidth || !contentWidth) return;
    const isAtEnd = contentWidth - containerWidth - offset <= END_DISTANCE;
    const now = { left: offset > END_DISTANCE, right: !isAtEnd };
    setCanScroll((before) => (isShallowEqual(before, now) ? before : now));
    if (!isAtEnd && hasScrolled) reachedEnd.current = undefined;
    if (!isAtEnd || reachedEnd.current === contentWidth) return;
    reachedEnd.current = contentWidth;
    onLoadMore?.();
  });
  const settle = usePersistFn(() => {
    const { containerWidth, offset } = measures.current;
    if (containerWidth) setPageIndex(Math.round(offset / containerWidth));
  });
  const onLayout = usePersistFn(({ nativeEvent }: LayoutChangeEvent) => {
    measures.current.containerWidth = nativeEvent.layout.width;
    checkEnds();
  });
  const onContentSizeChange = usePersistFn((width: number) => {
    measures.current.contentWidth = width;
    checkEnds();
  });
  const onScroll = usePersistFn(({ nativeEvent }: ScrollEvent) => {
    measures.current.offset = nativeEvent.contentOffset.x;
    const index = calcFocusedIndex(measures.current.offset, itemWidth);
    if (index !== focusedIndex.current) {
      focusedIndex.current = index;
      onFocusedIndexChange?.(index);
    }
    if (isWeb) settle(); // `onMomentumScrollEnd` never fires on the web
    checkEnds(true);
  });
  return {
    pageIndex,
    /** Whether there is more content beyond the left and the right edge. */
    canScroll,
    measures,
    onLayout,
    scrollEvents: { onContentSizeChange, onScroll, onMomentumScrollEnd: settle },
  };
};
