import { memo, Suspense } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { kShadowStyle } from '@/components/lists/kShadowStyle';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { GradientCellContentContainer } from '@/flows/search/cells/GradientCellContentContainer';
import { ProductDescription } from './ProductDescription';
import { ProductPriceInfo } from './ProductPriceInfo';
import { ProductSellerInfo } from './ProductSellerInfo';
import { ProductThumbnailView } from './ProductThumbnailView';
import { ProductTitleWithQty } from './ProductTitleWithQty';

interface ProductSearchResultListCellProps {
  item: ProductItem;
  imageSize: number;
  minHeight: number;
  showDescription?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress?: (item: ProductItem) => void;
}

/** A product in the list of search results, with its seller. */
export const ProductSearchResultListCell = memo(
  ({
    item,
    imageSize,
    minHeight,
    showDescription = false,
    style,
    onPress,
  }: ProductSearchResultListCellProps) => {
    const { rpx } = useResponsiveContext();
    const openUserProfile = useOpenUserProfile();
    const { name, sellerId } = item;
    const description = item.description?.trim();
    return (
      <TouchableOpacity
        accessibilityRole="link"
        aria-label={name}
        activeOpacity={0.85}
        onPress={() => onPress?.(item)}
        style={[kShadowStyle, style]}
      >
        <GradientCellContentContainer
          style={[style, { minHeight }]}
          contentContainerStyle={[styles.row, { minHeight, paddingHorizontal: rpx(10) }]}
        >
          <ProductThumbnailView item={item} imageSize={imageSize} />
          <View style={[styles.texts, { marginLeft: rpx(10), marginVertical: rpx(10) }]}>
            <ProductTitleWithQty item={item} />
            <ProductPriceInfo item={item} />
            <Suspense>
              <ProductSellerInfo
                sellerId={sellerId}
                onPress={() => openUserProfile({ uid: sellerId })}
                style={styles.seller}
              />
            </Suspense>
            {showDescription && !!description && <ProductDescription>{description}</ProductDescription>}
          </View>
        </GradientCellContentContainer>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  seller: { alignSelf: 'flex-start' },
});
