/*
 * Wraps a horizontal FlatList with a fade at each edge beyond which it can scroll, and with scroll
 * buttons while a pointer is over it. useContentPaging supplies the layout and scroll handlers,
 * the canScroll flags that decide which fades are drawn, and the measures from which a button
 * press works out its target. The caller's data and callbacks go straight to the FlatList.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactElement, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { HorizontalScrollButtons } from '@/flows/discovery/rows/section/HorizontalScrollButtons';
import { preferTouchBehavior } from '@/flows/discovery/rows/section/preferTouchBehavior';
import { useContentPaging } from '@/flows/discovery/rows/section/useContentPaging';

interface DecoratedHorizontalFlatListProps<Item> {
  data: Item[];
  renderItem: (cell: { item: Item }) => ReactElement;
  keyExtractor: (item: Item) => string;
  onEndReached?: () => void;
  /** How far from the end `onEndReached` is called, as a share of the visible length. */
  onEndReachedThreshold?: number;
  /** Turns off the fade at edges beyond which there is more content. */
  noMask?: boolean;
  style?: StyleProp<ViewStyle>;
}

const sides = ['left', 'right'] as const;
/**
 * Both gradients run from left to right, so the order of the colours is what puts opaque black at
 * the outer edge and transparent black towards the content.
 */
const shades = { left: ['#000', '#0000'], right: ['#0000', '#000'] } as const;

/** A horizontal list, with scroll buttons for the mouse. */
export const DecoratedHorizontalFlatList = <Item,>({
  noMask,
  style,
  ...row
}: DecoratedHorizontalFlatListProps<Item>) => {
  const { rpx } = useResponsiveContext();
  const list = useRef<FlatList<Item>>(null);
  const [isHovered, setIsHovered] = useState(false);
  const { canScroll, measures, onLayout, scrollEvents } = useContentPaging();
  const scrollByPage = (side: 'left' | 'right') => {
    // Read from the ref at the time of the press, since a ref can change without a new render.
    const { offset, containerWidth } = measures.current;
    // A page is one container width: from offset 800 in a container 400 wide, right goes to 1200
    // and left to 400.
    const distance = side === 'left' ? -containerWidth : containerWidth;
    list.current?.scrollToOffset({ offset: offset + distance, animated: true });
  };
  const buttonSize = rpx(36);
  return (
    <View
      style={style}
      onLayout={onLayout}
      {...(!preferTouchBehavior() && {
        // Without these handlers isHovered stays false, so the buttons don't appear where touch is
        // preferred.
        onPointerEnter: () => setIsHovered(true),
        onPointerLeave: () => setIsHovered(false),
      })}
    >
      <FlatList
        ref={list}
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        {...scrollEvents}
        {...row}
      />
      {sides.map(
        (side) =>
          canScroll[side] &&
          !noMask && (
            <LinearGradient
              key={side}
              colors={shades[side]}
              start={{ x: 0, y: 0.5 }}
              end={{ x: 1, y: 0.5 }}
              style={[styles.shade, styles[side], { width: rpx(24) }]}
            />
          ),
      )}
      {isHovered && (
        <HorizontalScrollButtons canScroll={canScroll} size={buttonSize} onPress={scrollByPage} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  shade: { position: 'absolute', top: 0, bottom: 0, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
});
