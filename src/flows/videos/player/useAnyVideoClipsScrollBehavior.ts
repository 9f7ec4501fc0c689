import { useLayoutEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/services/async/usePersistFn';
import { settledPage } from './settledPage';
import { useAnyVideoClipsContext } from './useAnyVideoClipsContext';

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
