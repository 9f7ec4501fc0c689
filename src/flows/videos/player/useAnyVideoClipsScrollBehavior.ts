import { useLayoutEffect } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { usePersistFn } from '@/services/async/usePersistFn';
import { settledPage } from './settledPage';
import { useAnyVideoClipsContext } from './useAnyVideoClipsContext';

/** Tracks the list's scroll position on every frame, and updates the current index once per page. */
export const useAnyVideoClipsScrollBehavior = (videoCount: number) => {
  const { listRef, pageSize, initialIndex, currentIndex$ } = useAnyVideoClipsContext();
  const pageHeight = pageSize.height;
  const currentIndexValue = useSharedValue(initialIndex);
  const settle = usePersistFn((index: number) => {
    if (index !== currentIndex$.value) currentIndex$.next(index);
  });

  // Stay on the same page when its height changes, as in a rotated phone or a resized window.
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
