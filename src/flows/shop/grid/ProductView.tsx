import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { GradientBorder } from '@/components/buttons/GradientBorder';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { isQuantityBadgeNeeded } from '@/components/listings/isQuantityBadgeNeeded';
import { quantityInListing } from '@/components/listings/quantityInListing';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import { BadgeView } from './BadgeView';
import { useListingFreeShippingStatus } from './useListingFreeShippingStatus';

const RIM = 1;
const rimColors = ['rgba(191, 191, 191, 0.15)', 'rgba(0, 0, 0, 0.15)'] as const;
const NEW_FOR = 7 * 24 * 60 * 60_000;

const isNew = ({ createdAt }: ProductItem) => !!createdAt && createdAt.toMillis() + NEW_FOR > Date.now();
/** Hides a badge but keeps its space, so that the other one doesn't move. */
const seen = (isShown: boolean) => ({ opacity: isShown ? 1 : 0 });

interface ProductViewProps {
  product: ProductItem;
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
  onPress?: (product: ProductItem) => void;
}

export const ProductView = memo(({ product, width, height, style, onPress }: ProductViewProps) => {
  const { rpx } = useResponsiveContext();
  const { price, originalPrice } = useSynthesizedListingPriceInfo(product, {
    displayValueAs: 'min',
  }).displayText;
  const { isFreeShipping } = useListingFreeShippingStatus(product);
  const quantity = quantityInListing(product);
  const isScarce = isQuantityBadgeNeeded(quantity);
  const imageSize = width - 2 * RIM;
  const radius = rpx(12);
  const line = { semiBold: true, size: rpx(12), lineHeight: rpx(18), numberOfLines: 1 };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={[product.name, price, product.storeFrontName].filter(Boolean).join(', ')}
      onPress={() => onPress?.(product)}
      style={[{ width, height }, style]}
    >
      <GradientBorder
        colors={rimColors}
        innerBgColor={Colors.Gray1}
        borderWidth={RIM}
        borderRadius={radius}
        style={styles.fill}
      >
        <View style={{ height: imageSize }}>
          <KesImage
            uri={product.defaultImage}
            resizeTo={resizeToListingThumbnail(product.defaultImage)}
            style={[styles.fill, { borderTopLeftRadius: radius, borderTopRightRadius: radius }]}
          />
          <View style={[styles.badges, { top: rpx(5), left: rpx(5), right: rpx(5) }]}>
            <BadgeView text="NEW" style={seen(isNew(product))} />
            <BadgeView text={isScarce ? String(quantity) : ''} style={seen(isScarce)} />
          </View>
          {isFreeShipping && (
            <BadgeView text="FREE SHIPPING" style={[styles.corner, { left: rpx(5), bottom: rpx(5) }]} />
          )}
        </View>
        <View style={{ paddingTop: rpx(8), paddingHorizontal: rpx(8) }}>
          <Typography.Text bold size={rpx(12)} lineHeight={rpx(14)} numberOfLines={1} color="#fff">
            {product.name}
          </Typography.Text>
          <View style={styles.prices}>
            <Typography.Text {...line} color={Colors.Lime} style={styles.price}>
              {price}
            </Typography.Text>
            {originalPrice && (
              <Typography.Text {...line} ml={rpx(8)} color={Colors.Gray5} decorationLine="line-through">
                {originalPrice}
              </Typography.Text>
            )}
          </View>
          {!!product.storeFrontName && (
            <Typography.Text {...line} color="#8c8c8c">
              {product.storeFrontName}
            </Typography.Text>
          )}
        </View>
      </GradientBorder>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  badges: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  corner: { position: 'absolute' },
  prices: { flexDirection: 'row' },
  price: { flexShrink: 0 },
});
