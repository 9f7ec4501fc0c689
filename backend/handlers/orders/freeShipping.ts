import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { findSharedFees, goesTo } from './ordersParcels';

export const freeShippingHandlers: Handlers = {
  /** Whether an order from this store ships free to each of the buyer's addresses, whatever the product. */
  orderApiControllerCheckFreeShipping: ({ params: { userId, sellerId }, me, market: { documents } }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    if (me.uid !== userId) return refuse('PERMISSION_DENIED', 'Only the buyer can ask this.');
    const storeFee = documents.get(`stores/${sellerId}`)?.shippingFee;
    if (typeof storeFee === 'number') return { freeShipping: storeFee === 0 };
    const { defaultAddress, extraAddresses }: Partial<PrivateProfile> =
      documents.get(`privateProfiles/${userId}`) ?? {};
    const paid = findSharedFees(documents, userId, sellerId);
    // Don't check only the default address: after an order to a friend, that is the friend's.
    const addresses = [defaultAddress ?? undefined, ...(extraAddresses ?? [])];
    return { freeShipping: addresses.every((address) => paid.some(goesTo(address))) };
  },
};
