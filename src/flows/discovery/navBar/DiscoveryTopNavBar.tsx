import { useEffect, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { HorizontalScrollButton } from '@/flows/discovery/rows/section/HorizontalScrollButton';
import { preferTouchBehavior } from '@/flows/discovery/rows/section/preferTouchBehavior';
import { useContentPaging } from '@/flows/discovery/rows/section/useContentPaging';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { Cell } from './Cell';
import { toNavItems } from './navItems';
import { useFollowPager } from './useFollowPager';
import { useOpenNavItem } from './useOpenNavItem';

const BUTTON_SIZE = 40;

/** The bar of categories. */
export const DiscoveryTopNavBar = () => {
  const { rpx } = useResponsiveContext();
  const { navBarHeight } = useDiscoveryMetrics();
  const discovery = useDiscoveryContext();
  const { activeCategoryId, topCategoryItems, currentIndex$, currentIndexSharedValue } = discovery;
  const items = useMemo(() => toNavItems(topCategoryItems), [topCategoryItems]);
  const activeIndex = 1 + topCategoryItems.findIndex(({ id }) => id === activeCategoryId);
  const [currentIndex] = useBehaviorSubject(currentIndex$);
  const open = useOpenNavItem();
  const list = useAnimatedRef<Animated.ScrollView>();
  const { containerWidth, contentWidth } = useFollowPager(list);
  const { canScroll, measures, onLayout, scrollEvents } = useContentPaging();
  const [isHovered, setIsHovered] = useState(false);

  const select = usePersistFn((index: number) => {
    if (currentIndex$.value !== index) currentIndex$.next(index);
    currentIndexSharedValue.value = index;
  });
  useEffect(() => select(activeIndex), [activeIndex, select]);

  const edge = rpx(10);
  const bringIntoView = usePersistFn((index: number, x: number) => {
    // A chip reports no place of its own until the whole bar is laid out.
    if (!activeIndex || index !== activeIndex || x <= 0) return;
    list.current?.scrollTo({ x: x - edge, animated: !isWeb });
    select(index);
  });
  const scrollByPage = (side: 'left' | 'right') => {
    const { offset, containerWidth: distance } = measures.current;
    list.current?.scrollTo({ x: offset + (side === 'left' ? -distance : distance), animated: true });
  };
  return (
    <View
      style={{ height: navBarHeight }}
      onLayout={(event: LayoutChangeEvent) => {
        containerWidth.value = event.nativeEvent.layout.width;
        onLayout(event);
      }}
      {...(!preferTouchBehavior() && {
        onPointerEnter: () => setIsHovered(true),
        onPointerLeave: () => setIsHovered(false),
      })}
    >
      <Animated.ScrollView
        ref={list}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        {...scrollEvents}
        onContentSizeChange={(width) => {
          contentWidth.value = width;
          scrollEvents.onContentSizeChange(width);
        }}
        contentContainerStyle={[
          styles.content,
          { paddingLeft: edge, paddingRight: rpx(15), paddingTop: rpx(2) },
        ]}
      >
        {items.map((item, index) => (
          <Cell
            key={item.type === 'home' ? '__home__' : item.id}
            item={item}
            index={index}
            isCurrent={index === currentIndex}
            currentIndexSharedValue={currentIndexSharedValue}
            onPress={open}
            onItemLayout={bringIntoView}
          />
        ))}
      </Animated.ScrollView>
      {isHovered &&
        (['left', 'right'] as const).map(
          (side) =>
            canScroll[side] && (
              <HorizontalScrollButton
                key={side}
                type={side}
                size={BUTTON_SIZE}
                onPress={scrollByPage}
                style={[styles.button, styles[side]]}
              />
            ),
        )}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'flex-start' },
  button: { position: 'absolute', top: '50%', marginTop: -BUTTON_SIZE / 2 },
  left: { left: 0 },
  right: { right: 0 },
});
