import { showDocument } from '@backend/accessRules';
import { pageOf } from '@backend/handlers/search/search';
import type { Account, Documents } from '@backend/market';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { SortOrder } from '@/api/enums/sorting';
import type { OrderItem } from '@/api/models/records';
import { Timestamp } from '@/wire/values';

interface OrderCriteria {
  createdAfter?: string | null;
  order?: SortOrder | null;
}

const findOrders = (
  documents: Documents,
  party: 'buyerId' | 'sellerId',
  me: Account,
  { createdAfter, order }: OrderCriteria,
) =>
  documents
    .list('orders', {
      where: [
        [party, '==', me.uid],
        ['createdAt', '>', Timestamp.fromMillis(createdAfter ? Date.parse(createdAfter) : 0)],
      ],
      order: [['createdAt', order ?? 'desc']],
    })
    .map(({ id, data }) => ({ ...showDocument(me, `orders/${id}`, data), id }) as OrderItem);

/** People's own orders, bought or sold. */
export const orderSearchHandlers: Handlers = {
  searchApiControllerSearchUserOrders: ({ params, me, market: { documents } }) =>
    pageOf(findOrders(documents, 'buyerId', requireUser(me, params.userId), params), params),

  searchApiControllerSearchSellerOrders: ({ params, me, market: { documents } }) =>
    pageOf(findOrders(documents, 'sellerId', requireUser(me, params.storeId), params), params),

  /** From now on only later orders are new. */
  privateProfileApiControllerResetNewOrderMessages: ({ params: { userId }, me, market: { documents } }) => {
    requireUser(me, userId);
    documents.set(
      `privateProfiles/${userId}`,
      { startDateToCountNewOrders: Timestamp.now() },
      { merge: true },
    );
  },
};
