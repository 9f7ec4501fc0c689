import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useNavigateToProductItem } from '@/appComponents/listings/useNavigateToProductItem';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { InfiniteListFooter } from '@/components/lists/InfiniteListFooter';
import { useKeepScrollPosition } from '@/components/lists/useKeepScrollPosition';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { usePageSize } from '@/services/paging/usePageSize';
import { ProductGridContentLoader } from './ProductGridContentLoader';
import { ProductListContentLoader } from './ProductListContentLoader';
import { ProductSearchResultGridCell } from './ProductSearchResultGridCell';
import { ProductSearchResultListCell } from './ProductSearchResultListCell';
import { productSearchResultItemKeyExtractor, useProductSearchResults } from './useProductSearchResults';
import { useProductSearchResultsLayout } from './useProductSearchResultsLayout';

const NARROW_WINDOW = 768;

export const ProductSearchResults = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx, safeAreaInsets } = useAppLayoutContext();
  const { width = 0 } = useParentLayout() ?? {};
  const { query$, layoutType$ } = useSearchContext();
  const [query] = useBehaviorSubject(query$);
  const [layoutType] = useBehaviorSubject(layoutType$);
  const isList = layoutType === 'list';
  const columnsOfGrid = width > NARROW_WINDOW - rpx(40) ? 4 : 3;
  const numberOfColumns = isList ? 1 : columnsOfGrid;
  const layout = useProductSearchResultsLayout(width, numberOfColumns);
  const { margin, containerPadding, cellWidth, cellHeight, imageSize, cornerRadius } = layout;

  const limit = usePageSize(isList ? 15 : 5 * numberOfColumns, [query]);
  const { data, status, fetchMore, fetchSinceLastError } = useProductSearchResults({ limit });
  const navigateToProductItem = useNavigateToProductItem();
  const open = usePersistFn((item: ProductItem) =>
    navigateToProductItem(item, { query, showSellerInfo: true, reel: true, scene: 'product_search_results' }),
  );

  const rowHeight = cellHeight + 2 * margin;
  const emptyText = query
    ? `Your search "${query}" does not match any products. Please make sure the search words are spelled correctly or try different words. `
    : 'No products available right now. ';
  const drawFooter = () => {
    if (!status.isLoading || data.length)
      return (
        <InfiniteListFooter
          status={status}
          noMoreText="No more products found. "
          emptyText={emptyText}
          textStyle={styles.endText}
          onRecoverFromError={fetchSinceLastError}
        />
      );
    return isList ? (
      <ProductListContentLoader width={width} />
    ) : (
      <ProductGridContentLoader width={width} numberOfColumns={numberOfColumns} />
    );
  };
  return (
    <FlatList
      // List rows have no fixed height: they grow with their text.
      {...useKeepScrollPosition(numberOfColumns, isList ? undefined : rowHeight, !data.length)}
      key={numberOfColumns}
      data={data}
      numColumns={numberOfColumns}
      keyExtractor={productSearchResultItemKeyExtractor}
      renderItem={({ item }) =>
        isList ? (
          <ProductSearchResultListCell
            item={item}
            imageSize={imageSize}
            minHeight={cellHeight}
            onPress={open}
            style={{ minHeight: cellHeight, borderRadius: cornerRadius, marginBottom: margin }}
          />
        ) : (
          <ProductSearchResultGridCell
            item={item}
            imageSize={imageSize}
            onPress={open}
            style={{ width: cellWidth, height: cellHeight, margin }}
          />
        )
      }
      ListFooterComponent={drawFooter()}
      onEndReached={data.length ? fetchMore : undefined}
      onEndReachedThreshold={0.25}
      keyboardShouldPersistTaps="handled"
      style={[styles.list, style]}
      contentContainerStyle={{
        paddingTop: rpx(5),
        paddingHorizontal: containerPadding,
        paddingBottom: safeAreaInsets.bottom + rpx(10),
      }}
    />
  );
};

const styles = StyleSheet.create({ list: { flexGrow: 0 }, endText: { marginTop: 0 } });
