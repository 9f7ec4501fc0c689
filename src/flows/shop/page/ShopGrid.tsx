import { useCallback, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useNavigateToProductItem } from '@/appComponents/listings/useNavigateToProductItem';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { InfiniteListFooter } from '@/components/lists/InfiniteListFooter';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { ProductSearchContentLoader } from '@/flows/shop/grid/ProductSearchContentLoader';
import { ProductView } from '@/flows/shop/grid/ProductView';
import { useProductListLayout } from '@/flows/shop/grid/useProductListLayout';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { PaginationState } from '@/services/paging/PaginationState';
import { retryOf } from '@/services/paging/retryOf';

const END_TEXT = 'No more products found. ';
const emptyText = (query: string) =>
  query
    ? `Your search "${query}" does not match any products. Please make sure the search words are spelled correctly or try different words. `
    : 'No products available right now. ';

interface ShopGridProps {
  products: PaginationState<ProductItem>;
  query: string;
}

/** The products that match the shop's search, in a grid. */
export const ShopGrid = ({ products, query }: ShopGridProps) => {
  const { data, error, hasMore, isInitializing, isLoadingMore, loadMore, reset } = products;
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const { containerWidth, containerPadding, numColumns, cellWidth, cellHeight, cellMargin } =
    useProductListLayout();
  const isEmpty = data.length === 0;

  const openProduct = useNavigateToProductItem();
  const open = usePersistFn((product: ProductItem) =>
    openProduct(product, {
      query,
      scene: 'featured_product',
      source: { type: 'shop' },
      showSellerInfo: true,
      reel: true,
    }),
  );
  const cellStyle = useMemo(() => ({ margin: cellMargin }), [cellMargin]);
  const renderItem = useCallback(
    ({ item }: { item: ProductItem }) => (
      <ProductView product={item} width={cellWidth} height={cellHeight} style={cellStyle} onPress={open} />
    ),
    [cellWidth, cellHeight, cellStyle, open],
  );
  const rowHeight = cellHeight + 2 * cellMargin;

  const isLoading = isInitializing || isLoadingMore;
  const footer = (
    <InfiniteListFooter
      status={{
        error,
        hasMore,
        isLoading,
        isRefreshing: isInitializing,
        loadedDataLength: data.length,
      }}
      noMoreText={END_TEXT}
      emptyText={emptyText(query)}
      onRecoverFromError={retryOf(products)}
    />
  );
  const hasFooter = isLoading || (!isEmpty && (!hasMore || Boolean(error)));
  return (
    <FlatList
      {...useKeepScrollPosition(numColumns, rowHeight, isEmpty)}
      // `FlatList` can't change `numColumns`, so a new `key` remounts it.
      key={numColumns}
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={renderItem}
      numColumns={numColumns}
      refreshing={isInitializing && !isEmpty}
      onRefresh={reset}
      // An empty list reaches its end immediately, while its first page is still loading or has failed.
      // After a failure the footer moves the end of the list, which would trigger this again and again.
      onEndReached={isEmpty || error ? undefined : loadMore}
      onEndReachedThreshold={0.25}
      showsVerticalScrollIndicator={false}
      style={styles.grid}
      contentContainerStyle={[
        styles.content,
        {
          width: containerWidth,
          paddingHorizontal: containerPadding,
          paddingBottom: safeAreaInsets.bottom + rpx(10),
        },
      ]}
      ListEmptyComponent={isLoading ? null : <View style={styles.message}>{footer}</View>}
      ListFooterComponent={hasFooter ? isLoading && isEmpty ? <ProductSearchContentLoader /> : footer : null}
      ListFooterComponentStyle={hasFooter && styles.footer}
    />
  );
};

const styles = StyleSheet.create({
  grid: { flex: 1 },
  content: { flexGrow: 1, alignSelf: 'center' },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
});
