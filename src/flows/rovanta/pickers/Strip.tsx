import type { ReactElement } from 'react';
import { ActivityIndicator, FlatList, type FlatListProps, Platform } from 'react-native';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import type { Pagination } from '@/components/lists/Pagination';
import { Colors } from '@/components/look/Colors';

/** The page holds the choice; a press on the chosen item reports none. */
export interface StripChoice<Item> {
  selected?: Item;
  onSelect: (item: Item | undefined) => void;
}

interface StripProps<Item> extends Pick<FlatListProps<Item>, 'onViewableItemsChanged'> {
  pagination: Pagination<Item>;
  selected?: Item;
  /** In design units. */
  loadingTile: { width: number; height: number };
  render: (item: Item, index: number) => ReactElement;
}

/** A row to choose from, which loads on as one scrolls. A chosen item stands in it alone. */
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
