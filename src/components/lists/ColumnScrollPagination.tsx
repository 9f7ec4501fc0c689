import {
  type ComponentType,
  Fragment,
  type ReactElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useState,
} from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '@/components/look/useTheme';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { BottomSpacer } from './BottomSpacer';
import { type AnyPrefixCell, isPrefixCell } from './ColumnPrefixCell';
import { horizontalPadding } from './horizontalPadding';
import { ListFailure } from './ListFailure';
import type { Pagination } from './Pagination';
import { useColumnCells } from './useColumnCells';
import { useFlatListScrollInfo } from './useFlatListScrollInfo';
import { useKeepScrollPosition } from './useKeepScrollPosition';
import { useLoadMore } from './useLoadMore';

type WithId = { id: string };
type ListView = ComponentType | ReactElement;
export type ColumnListProps<Cell> = FlatListProps<Cell | AnyPrefixCell> & {
  ref?: Ref<FlatList<Cell | AnyPrefixCell>>;
};

export interface ColumnScrollPaginationHandle<Cell> {
  /** The items shown, without the fixed cells. */
  getData: () => Cell[];
  /** Runs `mapData` again. An item passed in is shown first until the data changes. */
  reload: (first?: Cell) => void;
}

export interface ColumnScrollPaginationProps<Item, Cell> {
  ref?: Ref<ColumnScrollPaginationHandle<Cell>>;
  pagination: Pagination<Item>;
  render: (item: Cell, size: number, index: number, all: Cell[]) => ReactNode;
  numColumns?: number;
  columnsGap?: number;
  /** Fixed cells before the data. */
  prefixes?: readonly AnyPrefixCell[];
  /** Items mapped to null or undefined are left out. */
  mapData?: (item: Item) => Cell | null | undefined;
  /** Returns the height of a row for the size of a cell, so that rows needn't be measured. */
  getHeight?: (size: number) => number;
  cellStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  HeaderComponent?: ListView;
  /** Shown for an empty list, not while it loads or after a failure. `noDataComponent` wins over `emptyComponent`. */
  emptyComponent?: ListView;
  noDataComponent?: ListView;
  /** False if something else already shows that the first page is loading. */
  showsFirstLoad?: boolean;
  bottomSpacing?: number;
  autoGrow?: boolean;
  renderFlatList?: (props: ColumnListProps<Cell>) => ReactElement;
  /** By default a `PanelScrollView`. Pass null for the usual scroll view of a `FlatList`. */
  renderScrollComponent?: ColumnListProps<Cell>['renderScrollComponent'] | null;
  listKey?: string;
  showsVerticalScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const defaultRenderFlatList = <Cell,>(props: FlatListProps<Cell>) => <FlatList {...props} />;

const renderPanelScrollView: ColumnListProps<unknown>['renderScrollComponent'] = (props) => (
  <PanelScrollView {...props} />
);

/** A paged list in equal columns. Loads more as the user scrolls, and has a retry button after a failure. */
export const ColumnScrollPagination = <Item extends WithId, Cell extends WithId = Item>({
  ref,
  pagination,
  render,
  numColumns = 1,
  columnsGap = 10,
  prefixes,
  mapData = (item) => item as unknown as Cell,
  getHeight,
  cellStyle,
  contentContainerStyle,
  HeaderComponent,
  emptyComponent,
  noDataComponent = emptyComponent,
  showsFirstLoad = true,
  bottomSpacing = 0,
  autoGrow = true,
  renderFlatList = defaultRenderFlatList,
  renderScrollComponent = renderPanelScrollView,
  listKey,
  showsVerticalScrollIndicator,
  style,
}: ColumnScrollPaginationProps<Item, Cell>) => {
  const { primaryDarkColor } = useTheme().colors;
  const [width, setWidth] = useState(0);
  const { cells, all, reload } = useColumnCells(pagination.data, prefixes, mapData);
  useImperativeHandle(ref, () => ({ getData: () => cells, reload }), [cells, reload]);
  const [scrollInfo, withContentSize] = useFlatListScrollInfo();
  const rowCount = Math.ceil(all.length / numColumns);
  const { loadMore, retry } = useLoadMore({ pagination, rowCount, scrollInfo, autoGrow });

  const room = width - horizontalPadding(contentContainerStyle) - columnsGap * (numColumns - 1);
  const size = Math.floor(room / numColumns);
  const rowHeight = getHeight?.(size);
  const { data, isInitializing, isRefreshing = false, isLoadingMore, error } = pagination;
  const isBeginning = isInitializing || isRefreshing;

  const drawEnd = () => {
    if (error) return <ListFailure onRetry={retry} style={!all.length && styles.onlyFailure} />;
    if (!isLoadingMore && !(isBeginning && showsFirstLoad && !data.length)) return null;
    return <ActivityIndicator aria-label="Loading" color={primaryDarkColor} style={styles.spinner} />;
  };

  const list: ColumnListProps<Cell> = {
    ...useKeepScrollPosition(numColumns, rowHeight),
    data: all,
    keyExtractor: (cell) => (isPrefixCell(cell) ? cell.key : cell.id),
    renderItem: ({ item, index }) =>
      width > 0 ? (
        <View
          style={[
            {
              width: size,
              maxWidth: size,
              minHeight: rowHeight,
              marginLeft: index % numColumns ? columnsGap : 0,
            },
            cellStyle,
          ]}
        >
          {isPrefixCell(item) ? item.render(size) : render(item, size, index, cells)}
        </View>
      ) : null,
    numColumns,
    ListHeaderComponent: HeaderComponent,
    ListEmptyComponent: error || isBeginning || isLoadingMore ? null : noDataComponent,
    ListFooterComponent: (
      <>
        {drawEnd()}
        <BottomSpacer size={bottomSpacing} />
      </>
    ),
    onEndReached: () => void (width > 0 && loadMore()),
    onEndReachedThreshold: 0.5,
    renderScrollComponent: renderScrollComponent ?? undefined,
    contentContainerStyle,
    showsVerticalScrollIndicator,
    style: styles.list,
  };
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth((last) => nativeEvent.layout.width || last)}
      style={[styles.list, style]}
    >
      {/* A `FlatList` can't change its number of columns, so the key remounts it. */}
      <Fragment key={`${listKey}-${numColumns}`}>{renderFlatList(withContentSize(list))}</Fragment>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  spinner: { alignSelf: 'center', margin: 10 },
  onlyFailure: { paddingTop: 50 },
});
