import type { Listing } from '@/domain/listing/Listing';
import type { Store } from '@/domain/show/Store';

type FeeOwner = Pick<Listing | Store, 'shippingFee'> | null | undefined;

const isShippingFeeSet = (owner: FeeOwner) => typeof owner?.shippingFee === 'number';

/** Whether the seller has set a shipping fee, even 0, for the store or the listing. It replaces the flat rate. */
export const hasSellersShippingFee = (store: FeeOwner, listing: FeeOwner) =>
  isShippingFeeSet(store) || isShippingFeeSet(listing);
