import { runOnJS, useAnimatedScrollHandler } from 'react-native-reanimated';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Updates the category bar: on every frame with the pager's offset, and after a swipe with the new page. */
export const usePagerScrollBehaviors = ({ width }: { width: number }) => {
  const { contentOffset, currentIndex$, currentIndexSharedValue } = useDiscoveryContext();
  const onPageSelected = usePersistFn((position: number) => {
    currentIndex$.next(position);
    currentIndexSharedValue.value = position;
  });
  return useAnimatedScrollHandler(
    {
      onScroll: (event) => {
        contentOffset.value = event.contentOffset.x;
      },
      onMomentumEnd: (event) => {
        runOnJS(onPageSelected)(Math.round(event.contentOffset.x / width));
      },
    },
    [width],
  );
};
