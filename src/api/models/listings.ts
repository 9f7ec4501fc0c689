import type { PatchStoreListingRequestUpdateMaskEnum } from '@/api/enums/updateMasks';
import type { ListingFields, ListingVariantItem } from './records';

/** A listing as the editor hands it over. */
export interface ListingRequest extends ListingFields {
  enableFlatRateShipping?: boolean;
  enableMaximumPurchaseQuantity?: boolean;
  /** The database's marker for the server's time. */
  createdAt?: unknown;
}
/** The stock that the seller saw before the edit lets the server keep what was sold meanwhile. */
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
