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

/** The selected chip's index, once for React and once for animations: always set both. */
export interface CategoryBarScope extends PagerPlace {
  currentIndex$: BehaviorSubject<number>;
  currentIndexSharedValue: SharedValue<number>;
}
interface CategoryBarProps {
  scope: CategoryBarScope;
  /** The first chip stands for all categories, each of the others for one. */
  chips: { key: string; label: string }[];
  /** Index of the chip for the page's category. */
  activeIndex: number;
  height: number;
  /** Centres the chips if they don't fill the bar. */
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
    // Until the whole bar has been laid out, every chip reports 0 for its position.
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
