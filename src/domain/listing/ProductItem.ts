import type { ProductItemSourceEnum } from '@/api/enums/listings';
import type { Listing } from './Listing';

/** A product in the shop or in search results, and where it is sold. */
export interface ProductItem extends Listing {
  listingId: string;
  sellerId: string;
  soldQuantityLast7Days?: number;
  /** The store's running show. The product itself is sold there only if `source` is "LiveStream". */
  liveStreamId?: string;
  source?: ProductItemSourceEnum;
}
