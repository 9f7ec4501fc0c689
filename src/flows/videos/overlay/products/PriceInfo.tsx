import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';

interface PriceInfoProps {
  listing: Pick<Listing, 'price' | 'discountPrice' | 'variants'>;
  style?: StyleProp<ViewStyle>;
}

/** A product's price in one line. Renders nothing without a price, which can be missing in external shops. */
export const PriceInfo = ({ listing, style }: PriceInfoProps) => {
  const { rpx } = useResponsiveContext();
  const { priceRange, displayText } = useSynthesizedListingPriceInfo(listing, {
    displayValueAs: 'min',
    prefer: 'variant',
  });
  if (!priceRange) return null;
  const { price, originalPrice } = displayText;
  const text = { size: rpx(10), lineHeight: rpx(12) };
  return (
    <View style={[styles.line, style]}>
      <Typography.Text {...text} semiBold color={Colors.Lime} mr={rpx(5)}>
        {price}
      </Typography.Text>
      {originalPrice && (
        <Typography.Text {...text} color="#ccc" decorationLine="line-through">
          {originalPrice}
        </Typography.Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap' } });
