import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, Platform } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import type { Pagination } from '@/components/lists/Pagination';
import { Colors } from '@/components/look/Colors';

/** The selection belongs to the page. Pressing the selected item calls `onSelect` with undefined. */
export interface StripChoice<Item> {
  selected?: Item;
  onSelect: (item: Item | undefined) => void;
}

interface StripProps<Item> extends Pick<FlatListProps<Item>, 'onViewableItemsChanged'> {
  pagination: Pagination<Item>;
  selected?: Item;
  /** Size of the tile shown while items load, before scaling with `rpx`. */
  loadingTile: { width: number; height: number };
  render: (item: Item, index: number) => ReactElement;
}

/**
 * A row of items to choose one from, which loads more as the user scrolls. Once an item is selected, only that one is
 * shown.
 */
export const Strip = <Item extends { id: string }>({
  pagination: { data, isInitializing, isLoadingMore, hasMore, error, loadMore },
  selected,
  loadingTile: { width, height },
  render,
  onViewableItemsChanged,
}: StripProps<Item>) => {
  const { rpx } = useResponsiveContext();
  const renderEnd = () => {
    if (error) return <ListFailure onRetry={loadMore} />;
    if (!isInitializing && !isLoadingMore) return null;
    return (
      <Center
        style={{
          width: rpx(width),
          height: rpx(height),
          borderRadius: rpx(8),
          backgroundColor: Colors.LayoutBG,
        }}
      >
        <ActivityIndicator aria-label="Loading" color={Colors.Gray3} />
      </Center>
    );
  };
  return (
    <FlatList
      horizontal
      data={selected ? [selected] : data}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => render(item, index)}
      ListFooterComponent={selected ? null : renderEnd()}
      onEndReached={() => !selected && hasMore && !error && loadMore()}
      onEndReachedThreshold={0.5}
      onViewableItemsChanged={onViewableItemsChanged}
      scrollEnabled={!selected}
      showsHorizontalScrollIndicator={Platform.OS === 'web'}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ gap: rpx(5) }}
      style={{ flexGrow: 0 }}
    />
  );
};
