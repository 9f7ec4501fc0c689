import { memo, useMemo } from 'react';
import type { ViewProps } from 'react-native';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { priceTexts } from './priceTexts';

interface PriceCellProps extends Pick<ViewProps, 'style' | 'onLayout'> {
  listing: Listing;
  variantId?: string;
  /** Whether the listing is an event ticket. */
  isTicket?: boolean;
}

export const PriceCell = memo(({ listing, variantId, isTicket, style, onLayout }: PriceCellProps) => {
  const { rpx } = useResponsiveContext();
  const { price, discountPrice, variants } = listing;
  const texts = useMemo(
    () => priceTexts({ price, discountPrice, variants }, { variantId, isTicket }),
    [price, discountPrice, variants, variantId, isTicket],
  );
  return (
    <StackLayout
      direction="row"
      alignItems="baseline"
      spacing={rpx(8)}
      onLayout={onLayout}
      style={[{ flexWrap: 'wrap' }, style]}
    >
      <Typography.Text bold size={rpx(20)} lineHeight={rpx(26)} color={Colors.Black}>
        {texts.price}
      </Typography.Text>
      {texts.originalPrice && (
        <Typography.Text medium size={rpx(14)} color={Colors.Gray7} decorationLine="line-through">
          {texts.originalPrice}
        </Typography.Text>
      )}
    </StackLayout>
  );
});
