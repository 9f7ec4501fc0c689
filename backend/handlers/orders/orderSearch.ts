import { pageOf } from '@backend/handlers/search/search';
import type { Account, Documents } from '@backend/market';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { OrderGroupRole } from '@/api/enums/orderStatuses';
import type { SortOrder } from '@/api/enums/sorting';
import { Timestamp } from '@/wire/values';
import { listOrders, type StoredOrder, showOrder } from './storedOrders';

interface OrderCriteria {
  createdAfter?: string | null;
  order?: SortOrder | null;
  groupStatus?: readonly OrderGroupRole[] | null;
  buyerId?: string | null;
  sellerId?: string | null;
}

/**
 * The order's role in its parcel, by which searches can filter. Undefined if the order has joined another one's parcel.
 */
const roleOf = ({ masterOrderId, orderShipmentGroupStatus }: StoredOrder) => {
  if (masterOrderId) return undefined;
  return orderShipmentGroupStatus?.customer ? OrderGroupRole.Customer : OrderGroupRole.Master;
};

const findOrders = (
  documents: Documents,
  me: Account,
  isMine: (order: StoredOrder) => boolean,
  { createdAfter, order, groupStatus, buyerId, sellerId }: OrderCriteria,
) =>
  listOrders(documents, {
    where: [['createdAt', '>', Timestamp.fromMillis(createdAfter ? Date.parse(createdAfter) : 0)]],
    order: [['createdAt', order ?? 'desc']],
  })
    .filter(
      (found) =>
        isMine(found) &&
        (!buyerId || found.buyerId === buyerId) &&
        (!sellerId || found.sellerId === sellerId) &&
        (!groupStatus?.length || groupStatus.some((role) => role === roleOf(found))),
    )
    .map((found) => ({
      ...showOrder(me, found),
      store: { name: documents.get(`stores/${found.sellerId}`)?.name },
    }));

export const orderSearchHandlers: Handlers = {
  searchApiControllerSearchUserOrders: ({ params, me, market: { documents } }) => {
    const user = requireUser(me, params.userId);
    const isMine = ({ buyerId, gifting }: StoredOrder) =>
      buyerId === user.uid || (params.allOrders === true && gifting?.recipientId === user.uid);
    return pageOf(findOrders(documents, user, isMine, params), params);
  },

  searchApiControllerSearchSellerOrders: ({ params, me, market: { documents } }) => {
    const seller = requireUser(me, params.storeId);
    const isMine = ({ sellerId }: StoredOrder) => sellerId === seller.uid;
    return pageOf(findOrders(documents, seller, isMine, params), params);
  },

  /** Resets the seller's count of new orders: from now on, only later ones are new. */
  privateProfileApiControllerResetNewOrderMessages: ({ params: { userId }, me, market: { documents } }) => {
    requireUser(me, userId);
    documents.set(
      `privateProfiles/${userId}`,
      { startDateToCountNewOrders: Timestamp.now() },
      { merge: true },
    );
  },
};
