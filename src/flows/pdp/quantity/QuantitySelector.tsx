import { CircleButtonStepper } from '@/components/buttons/CircleButtonStepper';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { quantityArea } from './quantityArea';

interface QuantitySelectorProps {
  listing: Listing;
  selectedVariantId: string | undefined;
  quantity: number | undefined;
  title?: string;
  /** Design units between title and stepper. */
  spacing?: number;
  onQuantityChange: (quantity: number) => void;
  onTrackQuantityChange?: (quantity: number) => void;
}

const soldOutColors = { notForSale: 'rgba(255, 132, 94, 1)', soldOut: 'rgb(74, 74, 74)' };

export const QuantitySelector = ({
  listing,
  selectedVariantId,
  quantity = 1,
  title,
  spacing = 10,
  onQuantityChange,
  onTrackQuantityChange,
}: QuantitySelectorProps) => {
  const { rpx } = useResponsiveContext();
  const area = quantityArea(listing, selectedVariantId);
  switch (area.type) {
    case 'nothingSelected':
      return null;
    case 'notForSale':
    case 'soldOut':
      return (
        <Typography.Text semiBold size={rpx(16)} color={soldOutColors[area.type]}>
          SOLD OUT
        </Typography.Text>
      );
    case 'choice':
      return (
        <StackLayout spacing={rpx(spacing)} alignItems="flex-start">
          {title && (
            <Typography.Text semiBold size={rpx(12)} color={Colors.Black}>
              {title}
            </Typography.Text>
          )}
          {listing.maximumPurchaseQuantity !== 1 && (
            <CircleButtonStepper
              min={1}
              max={area.max}
              current={quantity}
              onChange={(next) => {
                onTrackQuantityChange?.(next);
                onQuantityChange(next);
              }}
            />
          )}
        </StackLayout>
      );
  }
};
