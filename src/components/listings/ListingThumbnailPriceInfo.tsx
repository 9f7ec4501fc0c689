import { memo } from 'react';
import { ProductPrice, type ProductPriceProps } from './ProductPrice';
import { SelloutBadge } from './SelloutBadge';

interface ListingThumbnailPriceInfoProps extends ProductPriceProps {
  /** The number of pieces in stock. If undefined, the product doesn't count as sold out. */
  quantityProduct?: number;
}

/** The price in the corner of a product's picture, or "SOLD OUT". */
export const ListingThumbnailPriceInfo = memo(
  ({ quantityProduct, style, ...price }: ListingThumbnailPriceInfoProps) =>
    quantityProduct !== undefined && quantityProduct <= 0 ? (
      <SelloutBadge style={style} />
    ) : (
      <ProductPrice {...price} style={style} />
    ),
);
