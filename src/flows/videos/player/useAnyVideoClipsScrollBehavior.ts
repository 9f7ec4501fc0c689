import { useLayoutEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useAnyVideoClipsContext } from './useAnyVideoClipsContext';

/** The page that the list has come to, once it is nearly there; nothing on the way between two. */
export const settledPage = (position: number, pageCount: number) => {
  'worklet';
  const nearest = Math.min(Math.max(Math.round(position), 0), pageCount - 1);
  return Math.abs(position - nearest) <= 0.1 ? nearest : undefined;
};

/** Follows the list on every frame, and tells the current video once per turned page. */
export const useAnyVideoClipsScrollBehavior = (videoCount: number) => {
  const { listRef, pageSize, initialIndex, currentIndex$ } = useAnyVideoClipsContext();
  const pageHeight = pageSize.height;
  const currentIndexValue = useSharedValue(initialIndex);
  const settle = usePersistFn((index: number) => {
    if (index !== currentIndex$.value) currentIndex$.next(index);
  });

  // A turned phone or a dragged window changes the pages' height, not the page on view.
  useLayoutEffect(() => {
    listRef.current?.scrollToOffset({ offset: currentIndex$.value * pageHeight, animated: false });
  }, [listRef, currentIndex$, pageHeight]);

  const follow = ({ contentOffset }: { contentOffset: { y: number } }) => {
    'worklet';
    const position = contentOffset.y / pageHeight;
    currentIndexValue.value = position;
    const page = settledPage(position, videoCount);
    if (page !== undefined) scheduleOnRN(settle, page);
  };
  const onScroll = useAnimatedScrollHandler({ onScroll: follow, onMomentumEnd: follow }, [
    pageHeight,
    videoCount,
  ]);
  return { currentIndexValue, onScroll };
};
