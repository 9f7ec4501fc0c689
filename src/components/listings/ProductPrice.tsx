import { memo, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Listing } from '@/domain/listing/Listing';
import { useSynthesizedListingPriceInfo } from '@/services/listings/useSynthesizedListingPriceInfo';
import { OriginalPrice } from './OriginalPrice';
import { PriceBadge } from './PriceBadge';

export interface ProductPriceProps
  extends Pick<Listing, 'price' | 'discountPrice' | 'variants' | 'isEventTicket'> {
  style?: StyleProp<ViewStyle>;
}

export const ProductPrice = memo(
  ({ price, discountPrice, variants, isEventTicket, style }: ProductPriceProps) => {
    const { rpx } = useResponsiveContext();
    const onSale = useMemo(() => variants?.filter(({ hidden }) => !hidden), [variants]);
    const priceInfo = useSynthesizedListingPriceInfo(
      { price, discountPrice, variants: onSale },
      { displayValueAs: 'min', prefer: 'variant' },
    );
    const { originalPrice } = priceInfo.displayText;
    return (
      <StackLayout spacing={rpx(2)} alignItems="flex-start" style={style}>
        {originalPrice && <OriginalPrice text={originalPrice} />}
        <PriceBadge priceInfo={priceInfo} isEventTicket={isEventTicket} />
      </StackLayout>
    );
  },
);
