import { CircleButtonStepper } from '@/components/buttons/CircleButtonStepper';
import { StackLayout } from '@/components/layout/StackLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import { visibleVariants } from '@/flows/pdp/variants/visibleVariants';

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

const SOLD_OUT = 'rgb(74, 74, 74)';
const NOT_FOR_SALE = 'rgba(255, 132, 94, 1)';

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
  const stock = maxAvailableQuantity(listing, selectedVariantId);
  const variants = visibleVariants(listing);

  if (listing.nonPurchasable || stock === 0)
    return (
      <Typography.Text semiBold size={rpx(16)} color={listing.nonPurchasable ? NOT_FOR_SALE : SOLD_OUT}>
        SOLD OUT
      </Typography.Text>
    );
  if (variants.length && !variants.some(({ id }) => id === selectedVariantId)) return null;
  const limit = listing.maximumPurchaseQuantity ?? Number.POSITIVE_INFINITY;
  return (
    <StackLayout spacing={rpx(spacing)} alignItems="flex-start">
      {title && (
        <Typography.Text semiBold size={rpx(12)} color={Colors.Black}>
          {title}
        </Typography.Text>
      )}
      {limit !== 1 && (
        <CircleButtonStepper
          min={1}
          max={Math.min(stock ?? Number.POSITIVE_INFINITY, limit)}
          current={quantity}
          onChange={(next) => {
            onTrackQuantityChange?.(next);
            onQuantityChange(next);
          }}
        />
      )}
    </StackLayout>
  );
};
