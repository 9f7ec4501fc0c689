import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedRef } from 'react-native-reanimated';
import type { BehaviorSubject } from 'rxjs';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { HorizontalScrollButtons } from '@/flows/discovery/rows/section/HorizontalScrollButtons';
import { preferTouchBehavior } from '@/flows/discovery/rows/section/preferTouchBehavior';
import { useContentPaging } from '@/flows/discovery/rows/section/useContentPaging';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { Cell } from './Cell';
import { type PagerPlace, useFollowPager } from './useFollowPager';

const BUTTON_SIZE = 40;

/** Which chip is chosen, once for the app's thread and once for animations: write both together. */
export interface CategoryBarScope extends PagerPlace {
  currentIndex$: BehaviorSubject<number>;
  currentIndexSharedValue: SharedValue<number>;
}
interface CategoryBarProps {
  scope: CategoryBarScope;
  /** The first chip stands for the whole, the others for a category each. */
  chips: { key: string; label: string }[];
  /** Of the category that the page is open on. */
  activeIndex: number;
  height: number;
  /** A short row stands in the middle. */
  centred?: boolean;
  onPress: (index: number) => void;
}

export const CategoryBar = ({
  scope,
  chips,
  activeIndex,
  height,
  centred = false,
  onPress,
}: CategoryBarProps) => {
  const { rpx } = useResponsiveContext();
  const { currentIndex$, currentIndexSharedValue } = scope;
  const [currentIndex] = useBehaviorSubject(currentIndex$);
  const list = useAnimatedRef<Animated.ScrollView>();
  const { containerWidth, contentWidth } = useFollowPager(list, scope);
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
      style={{ height }}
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
          centred && styles.centred,
          { paddingLeft: edge, paddingRight: rpx(15), paddingTop: rpx(2) },
        ]}
      >
        {chips.map(({ key, label }, index) => (
          <Cell
            key={key}
            label={label}
            index={index}
            isCurrent={index === currentIndex}
            currentIndexSharedValue={currentIndexSharedValue}
            onPress={onPress}
            onItemLayout={bringIntoView}
          />
        ))}
      </Animated.ScrollView>
      {isHovered && (
        <HorizontalScrollButtons canScroll={canScroll} size={BUTTON_SIZE} onPress={scrollByPage} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'flex-start' },
  centred: { justifyContent: 'center' },
});
