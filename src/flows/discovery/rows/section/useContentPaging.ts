import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Browsers tell the sizes in whole points. */
const END_DISTANCE = 1;

/** Which item stands in front; half-way it is still the earlier one. */
export const calcFocusedIndex = (offset: number, itemWidth: number) =>
  Math.max(0, Math.ceil(offset / itemWidth - 0.5));

interface ContentPagingOptions {
  itemWidth?: number;
  onFocusedIndexChange?: (index: number) => void;
  onLoadMore?: () => void;
}

/** Where a row stands, told without drawing it again. */
export const useContentPaging = ({
  itemWidth = 1,
  onFocusedIndexChange,
  onLoadMore,
}: ContentPagingOptions = {}) => {
  const [pageIndex, setPageIndex] = useState(0);
  const measures = useRef({ containerWidth: 0, contentWidth: 0, offset: 0 });
  const focusedIndex = useRef<number>(undefined);
  /** The content's width when its end was last reached. A loading tile that comes and goes brings no new end. */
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
    if (isWeb) settle(); // browsers do not tell when a scroll has come to rest
    checkEnds(true);
  });
  return {
    pageIndex,
    /** Whether there is more on that side. */
    canScroll,
    measures,
    onLayout,
    scrollEvents: { onContentSizeChange, onScroll, onMomentumScrollEnd: settle },
  };
};
