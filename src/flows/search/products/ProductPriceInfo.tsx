/*
 * Shows a listing's price, followed by the original price struck through if there is one. Both
 * texts arrive already formatted from the pricing hook.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';

interface ProductPriceInfoProps {
  item: ProductItem;
  style?: StyleProp<ViewStyle>;
}

export const ProductPriceInfo = ({ item, style }: ProductPriceInfoProps) => {
  const { rpx } = useResponsiveContext();
  // The original price is turned into a boolean before it is rendered, because React Native
  // rejects a bare string, even an empty one, directly inside a View.
  const { price, originalPrice } = useSynthesizedListingPriceInfo(item, {
    displayValueAs: 'range',
  }).displayText;
  // Shared by both labels, so that the two prices keep the same size and line up in the row.
  const text = { semiBold: true, size: rpx(12), lineHeight: rpx(14) };
  return (
    <View style={[styles.row, { marginTop: rpx(8) }, style]}>
      <Typography.Label {...text} color={{ dark: Colors.Lime, light: Colors.Purple }}>
        {price}
      </Typography.Label>
      {!!originalPrice && (
        <Typography.Label {...text} ml={rpx(4)} color={Colors.Gray5} decorationLine="line-through">
          {originalPrice}
        </Typography.Label>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
