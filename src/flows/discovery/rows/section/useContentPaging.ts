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
  const isAtEnd = useRef(false);
  const [canScroll, setCanScroll] = useState({ left: false, right: false });

  const checkEnds = usePersistFn(() => {
    const { containerWidth, contentWidth, offset } = measures.current;
    if (!containerWidth || !contentWidth) return;
    const wasAtEnd = isAtEnd.current;
    isAtEnd.current = contentWidth - containerWidth - offset <= END_DISTANCE;
    const now = { left: offset > END_DISTANCE, right: !isAtEnd.current };
    setCanScroll((before) => (isShallowEqual(before, now) ? before : now));
    if (isAtEnd.current && !wasAtEnd) onLoadMore?.();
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
    checkEnds();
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
