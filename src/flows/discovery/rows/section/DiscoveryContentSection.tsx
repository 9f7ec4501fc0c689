import {
  type ComponentType,
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ActivityIndicator, FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { isDeepEqual } from '@/domain/basics/isDeepEqual';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { isWeb } from '@/services/environment';
import { Header } from './Header';
import { HorizontalScrollButtons } from './HorizontalScrollButtons';
import { PagingIndicators } from './PagingIndicators';
import { preferTouchBehavior } from './preferTouchBehavior';
import { useContentPaging } from './useContentPaging';

export interface DiscoveryContentSectionHandle {
  scrollToOffset(to: { offset: number; animated?: boolean }): void;
  scrollToIndex(to: { index: number; animated?: boolean }): void;
  getCurrentScrollOffset(): number;
  getContainerWidth(): number;
}

type Size = { width: number; height: number };

interface DiscoveryContentSectionProps<Item> {
  ref?: Ref<DiscoveryContentSectionHandle>;
  title?: ReactNode;
  /** Opens the whole list. If set, the title can be pressed. */
  onHeaderPress?: () => void;
  /** Undefined until they are loaded. */
  items: Item[] | undefined;
  /** Size of each item's cell; a single number for square cells. */
  itemSize: number | Size;
  /** Whether a cell needs no re-render when its item changes from `before` to `after`. */
  itemsEqual?: (before: Item, after: Item) => boolean;
  renderItem: (item: Item, index: number) => ReactNode;
  /** Re-renders the cells when it changes. */
  extraData?: unknown;
  onLoadMore?: () => void;
  renderFooter?: () => ReactElement | null;
  ContentLoader?: ComponentType<ContentLoaderProps>;
  /** Shown if there are no items. Null hides the whole row, with its title. */
  emptyMessage?: ReactNode;
  showPagingIndicators?: boolean;
  onFocusedIndexChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

interface CellProps {
  item: unknown;
  index: number;
  size: Size;
  extraData: unknown;
  itemsEqual(before: unknown, after: unknown): boolean;
  renderItem(item: unknown, index: number): ReactNode;
}

const Cell = memo(
  ({ item, index, size, renderItem }: CellProps) => <View style={size}>{renderItem(item, index)}</View>,
  (before, after) =>
    before.index === after.index &&
    before.size.width === after.size.width &&
    before.size.height === after.size.height &&
    before.extraData === after.extraData &&
    after.itemsEqual(before.item, after.item),
);

const BUTTON_SIZE = 60;
/** Browsers clip a scrolling row at its edges, so this much space is added for glows around the items. */
const GLOW_ROOM = isWeb ? 12 : 0;

/** A row of a discovery page: items of one size side by side, under a title. */
export const DiscoveryContentSection = <Item,>({
  ref,
  title,
  onHeaderPress,
  items,
  itemSize,
  itemsEqual = isDeepEqual,
  renderItem,
  extraData,
  onLoadMore,
  renderFooter,
  ContentLoader,
  emptyMessage,
  showPagingIndicators,
  onFocusedIndexChange,
  style,
  contentContainerStyle,
}: DiscoveryContentSectionProps<Item>) => {
  const { rpx, dimens } = useResponsiveContext();
  const size = typeof itemSize === 'number' ? { width: itemSize, height: itemSize } : itemSize;
  const list = useRef<FlatList<Item>>(null);
  const [isHovered, setIsHovered] = useState(false);
  const { pageIndex, canScroll, measures, onLayout, scrollEvents } = useContentPaging({
    itemWidth: size.width,
    onFocusedIndexChange,
    onLoadMore,
  });
  useImperativeHandle(ref, () => ({
    scrollToOffset: (to) => list.current?.scrollToOffset(to),
    scrollToIndex: (to) => list.current?.scrollToIndex(to),
    getCurrentScrollOffset: () => (list.current ? measures.current.offset : 0),
    getContainerWidth: () => measures.current.containerWidth || dimens.width,
  }));
  const scrollByPage = (side: 'left' | 'right') => {
    const { offset, containerWidth } = measures.current;
    const distance = side === 'left' ? -containerWidth : containerWidth;
    list.current?.scrollToOffset({ offset: offset + distance, animated: true });
  };
  if (emptyMessage === null && items?.length === 0) return <View />;

  const drawBody = () => {
    if (items?.length)
      return (
        <FlatList
          ref={list}
          horizontal
          data={items}
          // Keyed by position, so that a refreshed list only re-renders the cells that differ.
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ index, length: size.width, offset: index * size.width })}
          renderItem={({ item, index }) => (
            <Cell {...{ item, index, size, extraData, itemsEqual, renderItem }} />
          )}
          extraData={extraData}
          ListFooterComponent={renderFooter}
          windowSize={5}
          nestedScrollEnabled
          showsHorizontalScrollIndicator={false}
          {...scrollEvents}
          {...(isWeb
            ? { scrollEventThrottle: 100 }
            : { snapToInterval: size.width, decelerationRate: 'fast' as const })}
          style={[styles.list, { height: size.height + 2 * GLOW_ROOM }]}
          contentContainerStyle={[styles.cells, contentContainerStyle]}
        />
      );
    const loader = ContentLoader ? <ContentLoader containerWidth={dimens.width} /> : <ActivityIndicator />;
    const message = emptyMessage || "There's nothing here right now";
    const shown =
      typeof message === 'string' ? (
        <Typography.Label semiBold size={rpx(10)} lineHeight={rpx(12)} color="#d9d9d9">
          {message}
        </Typography.Label>
      ) : (
        message
      );
    return <View style={[styles.centred, { height: size.height }]}>{items ? shown : loader}</View>;
  };

  return (
    <View
      style={[{ marginBottom: rpx(10) }, style]}
      onLayout={onLayout}
      {...(!preferTouchBehavior() && {
        onPointerEnter: () => setIsHovered(true),
        onPointerLeave: () => setIsHovered(false),
      })}
    >
      {title ? <Header title={title} onPress={onHeaderPress} /> : null}
      {drawBody()}
      {showPagingIndicators && items?.length ? (
        <PagingIndicators total={items.length} current={pageIndex} />
      ) : null}
      {isHovered && (
        <HorizontalScrollButtons canScroll={canScroll} size={BUTTON_SIZE} onPress={scrollByPage} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { marginVertical: -GLOW_ROOM, overflow: isWeb ? undefined : 'visible' },
  cells: { paddingVertical: GLOW_ROOM },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
