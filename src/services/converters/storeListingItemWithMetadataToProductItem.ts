import type { PublicListingRow } from '@/api/models/search';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { storeListingItemToListing } from './listings';

export const storeListingItemWithMetadataToProductItem = (row: PublicListingRow): ProductItem => ({
  ...storeListingItemToListing(row),
  listingId: row.id,
  sellerId: row.relations.parentId,
});
