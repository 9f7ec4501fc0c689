import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { PrivateProfile } from '@/domain/profile/PrivateProfile';
import { findSharedFees, goesTo } from './ordersParcels';

export const freeShippingHandlers: Handlers = {
  /** Whether an order from this store to the buyer's default address would ship free, whatever the product. */
  orderApiControllerCheckFreeShipping: ({ params: { userId, sellerId }, me, market: { documents } }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    if (me.uid !== userId) return refuse('PERMISSION_DENIED', 'Only the buyer can ask this.');
    const storeFee = documents.get(`stores/${sellerId}`)?.shippingFee;
    const { defaultAddress }: Partial<PrivateProfile> = documents.get(`privateProfiles/${userId}`) ?? {};
    const isFree =
      typeof storeFee === 'number'
        ? storeFee === 0
        : findSharedFees(documents, userId, sellerId).some(goesTo(defaultAddress ?? undefined));
    return { freeShipping: isFree };
  },
};
