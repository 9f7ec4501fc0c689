import { getSynthesizedListingPriceInfo } from '@/domain/listing/getSynthesizedListingPriceInfo';
import { hasValidListingPrice } from '@/domain/listing/hasValidListingPrice';
import { isListingPriceFree } from '@/domain/listing/isListingPriceFree';
import type { Listing } from '@/domain/listing/Listing';
import { visibleVariants } from '@/domain/listing/visibleVariants';

interface PriceTexts {
  price: string;
  /** The price before the discount. */
  originalPrice?: string;
}
type Priced = Pick<Listing, 'price' | 'discountPrice' | 'variants'>;

/** The price range of the variants until one is selected, and then that variant's price. */
export const priceTexts = (
  { price, discountPrice, variants }: Priced,
  { variantId, isTicket }: { variantId?: string; isTicket?: boolean } = {},
): PriceTexts => {
  const onSale = visibleVariants({ variants });
  const selected = onSale.find(({ id }) => id === variantId);
  const info = selected
    ? getSynthesizedListingPriceInfo({ variants: [selected] })
    : getSynthesizedListingPriceInfo(
        { price, discountPrice, variants: onSale },
        { prefer: 'variant', displayValueAs: 'range' },
      );
  const hasPrice = hasValidListingPrice(info);
  const isFree = isListingPriceFree(info) || (isTicket && selected && !hasPrice);
  return {
    price: isFree ? (selected ? 'Free Entry' : 'FREE') : info.displayText.price,
    originalPrice: hasPrice ? info.displayText.originalPrice : undefined,
  };
};
