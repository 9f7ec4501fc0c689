import type { StyleProp, ViewStyle } from 'react-native';
import { HStack } from '@/components/layout/HStack';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { kInvalidListingPrice } from '@/domain/listing/getSynthesizedListingPrices';
import type { ListingVariant } from '@/domain/listing/Listing';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import { StockPill } from './StockPill';

interface VariantPriceCellProps {
  variant: ListingVariant;
  style?: StyleProp<ViewStyle>;
}

export const VariantPriceCell = ({ variant, style }: VariantPriceCellProps) => {
  const { rpx } = useResponsiveContext();
  const { priceRange, discountPriceRange, displayText } = useSynthesizedListingPriceInfo(
    { price: kInvalidListingPrice, variants: [variant] },
    { prefer: 'variant' },
  );
  return (
    <HStack style={[{ gap: rpx(6) }, style]}>
      {displayText.originalPrice && (
        <Typography.Label color={Colors.Gray3} decorationLine="line-through">
          {displayText.originalPrice}
        </Typography.Label>
      )}
      <Typography.Label semiBold>
        {(discountPriceRange ?? priceRange)?.min ? displayText.price : 'Free Entry'}
      </Typography.Label>
      <StockPill count={variant.quantity ?? 0} />
    </HStack>
  );
};
