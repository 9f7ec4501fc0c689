import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { DiscoveryCategoryContent } from '@/flows/discovery/category/DiscoveryCategoryContent';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { DiscoveryHomeContent } from './DiscoveryHomeContent';
import { usePagerScrollBehaviors } from './usePagerScrollBehaviors';

interface DiscoveryPagerViewProps {
  width: number;
  height: number;
}

/** "Home" and all categories as pages side by side, to swipe through. */
const DiscoveryPagerView = ({ width, height }: DiscoveryPagerViewProps) => {
  const { topCategoryItems, currentIndex$, pagerContentSize } = useDiscoveryContext();
  const pager = useAnimatedRef<Animated.ScrollView>();
  const [index] = useBehaviorSubject(currentIndex$);
  const onScroll = usePagerScrollBehaviors({ width });
  const page = { width, height };
  useLayoutEffect(() => {
    pagerContentSize.value = (1 + topCategoryItems.length) * width;
  }, [pagerContentSize, topCategoryItems, width]);
  useEffect(() => pager.current?.scrollTo({ x: index * width, animated: true }), [pager, index, width]);
  return (
    <Animated.ScrollView
      ref={pager}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      style={{ height }}
    >
      <View style={page}>
        <DiscoveryHomeContent width={width} />
      </View>
      {topCategoryItems.map(({ id }) => (
        <View key={id} style={page}>
          <DiscoveryCategoryContent width={width} categoryId={id} shows={[]} />
        </View>
      ))}
    </Animated.ScrollView>
  );
};
export default DiscoveryPagerView;
