import type { PatchStoreListingRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { ListingFields, ListingVariantItem } from './records';

/** A listing as the editor sends it. */
export interface ListingRequest extends ListingFields {
  enableFlatRateShipping?: boolean;
  enableMaximumPurchaseQuantity?: boolean;
  /** The database's placeholder for the server's time. */
  createdAt?: unknown;
}
/** Also has the stock that the seller saw before the edit, so that the server can subtract what was sold meanwhile. */
export interface EditListingRequest extends ListingRequest {
  currentQuantity?: number;
  currentVariants?: ListingVariantItem[];
}
export interface ListingIds {
  listingIds: string[];
}
export interface PatchStoreListingRequest extends Partial<ListingFields> {
  updateMask: PatchStoreListingRequestUpdateMaskEnum[];
}
