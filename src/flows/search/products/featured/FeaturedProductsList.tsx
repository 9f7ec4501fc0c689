import { FlatList, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { InfiniteListFooter } from '@/components/lists/InfiniteListFooter';
import { kShadowStyle } from '@/components/lists/kShadowStyle';
import { FeaturedProductListContentLoader } from './FeaturedProductListContentLoader';
import { LayoutMeasurer } from './LayoutMeasurer';
import { featuredStoreWithProductsKeyExtractor, useFeaturedProducts } from './useFeaturedProducts';
import { useFeaturedProductsLayout } from './useFeaturedProductsLayout';
import { WiredStoreWithListingCard } from './WiredStoreWithListingCard';

/** Featured stores with some of their products, shown while there is no query. */
export const FeaturedProductsList = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { safeAreaInsets } = useAppLayoutContext();
  const { width: listWidth = 0 } = useParentLayout() ?? {};
  const { margin, containerPadding, cellHeight, cornerRadius } = useFeaturedProductsLayout(listWidth);
  const { data, status, fetchMore, fetchSinceLastError } = useFeaturedProducts();
  const rowHeight = cellHeight + margin;
  return (
    <FlatList
      data={data}
      keyExtractor={featuredStoreWithProductsKeyExtractor}
      renderItem={({ item }) => (
        <LayoutMeasurer
          style={[kShadowStyle, { height: cellHeight, borderRadius: cornerRadius, marginBottom: margin }]}
        >
          {({ width }) => (
            <WiredStoreWithListingCard
              sellerId={item.sellerId}
              followScene="product_search_featured_products"
              width={width}
              style={{ height: cellHeight }}
            />
          )}
        </LayoutMeasurer>
      )}
      getItemLayout={(_, index) => ({ index, length: rowHeight, offset: index * rowHeight })}
      ListFooterComponent={
        status.isLoading && !data.length ? (
          <FeaturedProductListContentLoader width={listWidth} />
        ) : (
          <InfiniteListFooter
            status={status}
            noMoreText="No more featured products. "
            emptyText="No featured products available right now. "
            textStyle={styles.endText}
            onRecoverFromError={fetchSinceLastError}
          />
        )
      }
      onEndReached={data.length ? fetchMore : undefined}
      onEndReachedThreshold={0.25}
      keyboardShouldPersistTaps="handled"
      style={[styles.list, style]}
      contentContainerStyle={{
        paddingTop: 5,
        paddingHorizontal: containerPadding,
        paddingBottom: safeAreaInsets.bottom + 10,
      }}
    />
  );
};

const styles = StyleSheet.create({ list: { flexGrow: 0 }, endText: { marginTop: 0 } });
