import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  Platform,
  RefreshControl,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import { Colors } from '@/components/look/Colors';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { PaginationState } from '@/services/paging/PaginationState';
import type { AnyVideoCardProps } from './AnyVideoCard';
import {
  type AnyVideoListCell,
  type AnyVideoPrefixCell,
  type AnyVideoSuffixCell,
  anyVideoListCells,
} from './AnyVideoListCell';
import { AnyVideoListFooter } from './AnyVideoListFooter';
import { AnyVideoNewCell } from './AnyVideoNewCell';
import { type AnyVideoListLayoutMetrics, useAnyVideoListMetrics } from './useAnyVideoListMetrics';
import { useVideoCoverOptions } from './useVideoCoverOptions';
import { WiredAnyVideoCard, type WiredAnyVideoCardProps } from './WiredAnyVideoCard';

type List = FlatListProps<AnyVideoListCell>;
type PassedToCards = Pick<
  WiredAnyVideoCardProps,
  'play' | 'editable' | 'profileOpenScene' | 'onPress' | 'onUpdated' | 'onDeleted'
>;

export interface AnyVideoListProps extends PassedToCards, Omit<List, 'data' | 'renderItem' | 'numColumns'> {
  pagination: PaginationState<AnyVideo>;
  layoutMetrics: AnyVideoListLayoutMetrics;
  numColumns?: number;
  cardProps?: Partial<AnyVideoCardProps>;
  /** The style of the covers. */
  cellStyle?: StyleProp<ViewStyle> | ((cell: AnyVideoListCell) => StyleProp<ViewStyle>);
  /** Shows the cell that adds a video, and the caller's `prefixes` and `suffixes`. */
  withNewButton?: boolean;
  onAdd?: () => void;
  renderNewButton?: (props: { style: StyleProp<ViewStyle>; onPress?: () => void }) => ReactNode;
  prefixes?: AnyVideoPrefixCell[];
  suffixes?: AnyVideoSuffixCell[];
  tintColor?: string;
  bottomSpacing?: number;
  /** Prefix of the cells' keys, which keeps them unique across several lists. */
  listKey?: string;
  extraData?: string;
}

/**
 * A grid or row of videos that loads more on scrolling. A tap plays the loaded videos, starting with the pressed one.
 */
export const AnyVideoList = memo(
  ({
    pagination,
    layoutMetrics,
    horizontal,
    numColumns,
    play,
    cardProps,
    cellStyle,
    editable,
    profileOpenScene,
    onPress,
    onUpdated,
    onDeleted,
    withNewButton,
    onAdd,
    renderNewButton,
    prefixes,
    suffixes,
    tintColor = Colors.Lime,
    ListEmptyComponent,
    bottomSpacing = 0,
    contentContainerStyle,
    listKey,
    extraData,
    style,
    ...list
  }: AnyVideoListProps) => {
    const { rpx } = useResponsiveContext();
    const cover = useVideoCoverOptions();
    const metrics = useAnyVideoListMetrics({
      layoutMetrics,
      numColumns,
      horizontal: horizontal ?? undefined,
    });
    const { containerWidth, gridPadding, cellMargin, numberOfColumns, cellWidth, cellHeight } = metrics;
    const { data, isInitializing, isRefreshing, isLoadingMore, error, refresh, loadMore } = pagination;
    const provideVideos = usePersistFn((pressed: AnyVideo) => ({
      items: data,
      index: Math.max(
        0,
        data.findIndex(({ id }) => id === pressed.id),
      ),
    }));
    const scrollProps = useKeepScrollPosition(numberOfColumns ?? 1, cellHeight);
    if (containerWidth <= 0) return null;

    const isLoading = isInitializing || isRefreshing;
    const box: ViewStyle = {
      width: cellWidth,
      height: cellHeight,
      paddingTop: cellMargin.top,
      paddingRight: cellMargin.right,
      paddingBottom: cellMargin.bottom,
      paddingLeft: cellMargin.left,
    };
    // Cells that aren't videos have the same size and margins.
    const fixedCell: ViewStyle = {
      width: metrics.cellContentWidth,
      height: cellHeight - cellMargin.top - cellMargin.bottom,
      marginTop: cellMargin.top,
      marginRight: cellMargin.right,
      marginBottom: cellMargin.bottom,
      marginLeft: cellMargin.left,
    };
    const coverStyle = (cell: AnyVideoListCell) =>
      typeof cellStyle === 'function' ? cellStyle(cell) : cellStyle;
    const drawNewCell = (cell: AnyVideoListCell) =>
      renderNewButton?.({ style: fixedCell, onPress: onAdd }) || (
        <AnyVideoNewCell
          tintColor={tintColor}
          style={[fixedCell, { height: metrics.cellContentHeight }, coverStyle(cell)]}
          onPress={onAdd}
        />
      );
    const drawCell = (cell: AnyVideoListCell) => {
      if (cell.type === 'new') return drawNewCell(cell);
      if (cell.type !== 'video') return cell.render({ style: fixedCell });
      return (
        <WiredAnyVideoCard
          video={cell.video}
          play={play}
          onProvideRelatedVideos={provideVideos}
          style={box}
          editable={editable}
          profileOpenScene={profileOpenScene}
          {...cover}
          onPress={onPress}
          onUpdated={onUpdated}
          onDeleted={onDeleted}
          contentContainerStyle={[
            { width: metrics.cellContentWidth, height: metrics.cellContentHeight, flex: undefined },
            coverStyle(cell),
          ]}
          {...cardProps}
        />
      );
    };
    const length = horizontal ? cellWidth : cellHeight;
    const isWeb = Platform.OS === 'web';
    return (
      <View style={[!horizontal && styles.grid, style]}>
        <FlatList
          {...scrollProps}
          // A `FlatList` can't change its number of columns, so it has to remount.
          key={numberOfColumns}
          keyExtractor={({ id }) => [listKey, id || 'new'].filter(Boolean).join(':')}
          getItemLayout={(_cells, index) => ({ length, offset: length * index, index })}
          // The footer with the error moves the end of the list, which would trigger endless retries.
          onEndReached={error ? undefined : loadMore}
          onEndReachedThreshold={0.5}
          horizontal={horizontal}
          numColumns={numberOfColumns}
          data={anyVideoListCells(data, { withNewButton, prefixes, suffixes })}
          extraData={[`play=${play}`, extraData].filter(Boolean).join('&')}
          renderItem={({ item }) => <>{drawCell(item)}</>}
          refreshControl={
            isWeb ? undefined : (
              <RefreshControl refreshing={isLoading} onRefresh={refresh} tintColor={tintColor} />
            )
          }
          ListHeaderComponent={
            isWeb && isInitializing && !horizontal ? (
              <ActivityIndicator aria-label="Loading" color={tintColor} style={{ margin: rpx(8) }} />
            ) : undefined
          }
          ListEmptyComponent={isLoading || isLoadingMore || error ? undefined : ListEmptyComponent}
          ListFooterComponent={
            <AnyVideoListFooter
              pagination={pagination}
              horizontal={horizontal ?? undefined}
              tintColor={tintColor}
            />
          }
          contentContainerStyle={[
            {
              paddingTop: gridPadding.top,
              paddingRight: gridPadding.right,
              paddingBottom: gridPadding.bottom + bottomSpacing,
              paddingLeft: gridPadding.left,
            },
            contentContainerStyle,
          ]}
          {...list}
        />
      </View>
    );
  },
);

const styles = StyleSheet.create({ grid: { flex: 1 } });
