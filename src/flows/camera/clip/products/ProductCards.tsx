import {
  ActivityIndicator,
  FlatList,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ProductChoice } from '@/appComponents/listings/ProductChoice';
import { useSellerProducts } from '@/appComponents/listings/useSellerProducts';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import type { Listing } from '@/domain/listing/Listing';
import { isSelected, MOST_PRODUCTS, toggle } from './selection';

interface ProductCardsProps {
  selected?: Listing[];
  onSelect: (selection: Listing[]) => void;
  maxSelectionLength?: number;
  style?: StyleProp<ViewStyle>;
}

/** The seller's newest products side by side, to choose from without leaving the form. */
export const ProductCards = ({
  selected = [],
  onSelect,
  maxSelectionLength = MOST_PRODUCTS,
  style,
}: ProductCardsProps) => {
  const { rpx } = useResponsiveContext();
  const { data, error, isInitializing, isLoadingMore, loadMore } = useSellerProducts();
  const size = rpx(100);
  // A stored clip can have more products than the limit: a new choice then replaces only the oldest one.
  const limit = Math.max(maxSelectionLength, selected.length);
  const isChoosing = selected.length > 0 && selected.length < maxSelectionLength;
  if (error && !data.length) return <ListFailure onRetry={loadMore} />;
  return (
    <FlatList
      horizontal
      data={data}
      extraData={selected}
      style={style}
      showsHorizontalScrollIndicator={Platform.OS === 'web'}
      keyboardShouldPersistTaps="handled"
      onEndReachedThreshold={0.5}
      onEndReached={() => isChoosing && loadMore()}
      renderItem={({ item }) => (
        <ProductChoice
          choice="checkbox"
          listing={item}
          size={size}
          selected={isSelected(selected, item)}
          onPress={() => onSelect(toggle(selected, item, limit))}
          style={{ marginRight: rpx(5) }}
          selectedOverlayStyle={[styles.frame, { borderWidth: rpx(3), borderRadius: rpx(15) }]}
          selectedIconColor="transparent"
          nameStyle={styles.name}
        />
      )}
      ListFooterComponent={
        isInitializing || isLoadingMore ? (
          <ActivityIndicator
            color={Colors.Purple}
            style={[styles.loading, { width: size, height: size, borderRadius: rpx(15) }]}
          />
        ) : null
      }
    />
  );
};

const styles = StyleSheet.create({
  frame: { backgroundColor: 'transparent', borderColor: Colors.Purple },
  name: { textAlign: 'center' },
  loading: { backgroundColor: Colors.LayoutBG },
});
