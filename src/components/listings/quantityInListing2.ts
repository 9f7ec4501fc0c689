import type { Listing } from '@/domain/listing/Listing';
import { totalQuantity } from '@/domain/listing/listingStock';

export const quantityInListing2 = (quantity: Listing['quantity'], variants: Listing['variants']) =>
  totalQuantity({ quantity, variants });
