import { memo, Suspense } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ErrorBoundary } from '@/components/errors/ErrorBoundary';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { FeaturedProduct } from './FeaturedProduct';
import { ProductInfoOverlays } from './ProductInfoOverlays';
import { useDiscoveryFeaturedProductsMetrics } from './useDiscoveryFeaturedProductsMetrics';
import { WiredProductSellerInfo } from './WiredProductSellerInfo';

interface ProductViewProps {
  product: FeaturedProduct;
  onPress: (product: FeaturedProduct) => void;
}

/** The tile of one featured product. */
export const ProductView = memo(({ product, onPress }: ProductViewProps) => {
  const { listing, storeId, associatedShow } = product;
  const { rpx } = useResponsiveContext();
  const { imageSize, borderRadius, numberOfLines, textLineHeight, textMarginTop } =
    useDiscoveryFeaturedProductsMetrics();
  return (
    <View style={{ width: imageSize }}>
      <TouchableOpacity accessibilityRole="link" activeOpacity={0.85} onPress={() => onPress(product)}>
        <KesImage
          uri={listing.defaultImage}
          resizeTo={resizeToListingThumbnail(listing.defaultImage)}
          decodeAsync
          decodeWidth={16}
          decodeHeight={16}
          style={[styles.picture, { height: imageSize, borderRadius }]}
        >
          <ProductInfoOverlays listing={listing} isLiveShow={associatedShow?.type === 'liveShow'} />
        </KesImage>
        <Typography.Text
          bold
          numberOfLines={numberOfLines}
          size={rpx(10)}
          lineHeight={textLineHeight}
          color={Colors.White}
          mt={textMarginTop}
        >
          {listing.name}
        </Typography.Text>
      </TouchableOpacity>
      {storeId && (
        <ErrorBoundary key={storeId}>
          <Suspense>
            <WiredProductSellerInfo sellerId={storeId} />
          </Suspense>
        </ErrorBoundary>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ picture: { backgroundColor: '#161616' } });
