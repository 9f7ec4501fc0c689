import type Animated from 'react-native-reanimated';
import {
  type AnimatedRef,
  type SharedValue,
  scrollTo,
  useAnimatedReaction,
  useSharedValue,
} from 'react-native-reanimated';

export interface PagerPlace {
  contentOffset: SharedValue<number>;
  /** Total width of the pager's pages; 0 if the page has no pager. */
  pagerContentSize: SharedValue<number>;
}

/** Scrolls the bar in proportion while the pager is swiped; without a pager it stays where it is. */
export const useFollowPager = (
  list: AnimatedRef<Animated.ScrollView>,
  { contentOffset, pagerContentSize }: PagerPlace,
) => {
  const containerWidth = useSharedValue(0);
  const contentWidth = useSharedValue(0);
  useAnimatedReaction(
    () => {
      if (!pagerContentSize.value || !contentWidth.value) return 0;
      const place = (contentOffset.value * contentWidth.value) / pagerContentSize.value;
      return Math.max(0, place - containerWidth.value / 2);
    },
    (x, before) => {
      if (before !== null && x !== before) scrollTo(list, x, 0, false);
    },
  );
  return { containerWidth, contentWidth };
};
