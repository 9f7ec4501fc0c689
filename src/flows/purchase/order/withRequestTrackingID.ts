import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { cloud } from '@/services/cloud';
import { isRefusal } from '@/services/rest/isRefusal';
import { requireUserId } from '@/services/session/requireUserId';

export type UntrackedOrder = Omit<CreateOrderDtoV2, 'requestTrackingID'>;

/** The ids of the tries without an answer, by purchase. They outlast the checkout: a buyer may begin it anew. */
const unanswered = new Map<string, string>();

/** Whether a try has made its order, by the server's word, never the cache's. */
const hasArrived = async (buyerId: string, requestTrackingID: string) => {
  const orders = cloud.firestore().collection('orders');
  const made = orders.where('buyerId', '==', buyerId).where('requestTrackingID', '==', requestTrackingID);
  return (await made.get({ source: 'server' })).size > 0;
};

/**
 * A try without an answer may have made its order: the next one sends the same id, and is answered with that order
 * instead of being charged again. A failure of `checkNew` keeps a new order from being placed.
 */
export const withRequestTrackingID = async <Created>(
  order: UntrackedOrder,
  send: (order: CreateOrderDtoV2) => Promise<Created>,
  checkNew?: () => Promise<unknown>,
) => {
  const uid = requireUserId();
  const { listingId, variantId, quantity, source, recipientId, sendItemId } = order;
  const purchase = JSON.stringify([uid, listingId, variantId, quantity, source, recipientId, sendItemId]);
  const earlierID = unanswered.get(purchase);
  const requestTrackingID = earlierID ?? String(Math.random()).slice(2);
  // Before anything is waited for: a buyer may leave a slow checkout and buy in a new one meanwhile.
  unanswered.set(purchase, requestTrackingID);
  const isFromEarlierTry = earlierID !== undefined && (await hasArrived(uid, earlierID));
  if (!isFromEarlierTry) await checkNew?.();
  try {
    const created = await send({ ...order, requestTrackingID });
    unanswered.delete(purchase);
    return { order: created, isFromEarlierTry };
  } catch (failure) {
    if (isRefusal(failure)) unanswered.delete(purchase);
    throw failure;
  }
};
