import type { ProductItemSourceEnum } from '@/api/enums/listings';
import type { Listing } from './Listing';

/** A product as the shop and the searches list it, with where it is sold. */
export interface ProductItem extends Listing {
  listingId: string;
  sellerId: string;
  soldQuantityLast7Days?: number;
  /** Both name a running show; the shop's own products have neither. */
  liveStreamId?: string;
  source?: ProductItemSourceEnum;
}
