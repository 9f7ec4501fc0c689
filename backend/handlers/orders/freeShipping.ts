import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { findSharedFees } from './ordersParcels';

export const freeShippingHandlers: Handlers = {
  /** Whether the buyer's next order from this store ships free, whatever the product. */
  orderApiControllerCheckFreeShipping: ({ params: { userId, sellerId }, me, market: { documents } }) => {
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    if (me.uid !== userId) return refuse('PERMISSION_DENIED', 'Only the buyer can ask this.');
    const storeFee = documents.get(`stores/${sellerId}`)?.shippingFee;
    const isFree =
      typeof storeFee === 'number' ? storeFee === 0 : findSharedFees(documents, userId, sellerId).length > 0;
    return { freeShipping: isFree };
  },
};
