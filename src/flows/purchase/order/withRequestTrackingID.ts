import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { isRefusal } from '@/services/rest/isRefusal';
import { currentUserId } from '@/services/session/currentUserId';

export type UntrackedOrder = Omit<CreateOrderDtoV2, 'requestTrackingID'>;

/** The ids of the tries without an answer, by purchase. They outlast the checkout: a buyer may begin it anew. */
const unanswered = new Map<string, string>();

/** A try without an answer may have made its order: the next one sends the same id, and is not charged again. */
export const withRequestTrackingID = async <Created>(
  order: UntrackedOrder,
  send: (order: CreateOrderDtoV2) => Promise<Created>,
) => {
  const { listingId, variantId, quantity, source, recipientId, sendItemId } = order;
  const purchase = JSON.stringify([
    currentUserId(),
    listingId,
    variantId,
    quantity,
    source,
    recipientId,
    sendItemId,
  ]);
  const requestTrackingID = unanswered.get(purchase) ?? String(Math.random()).slice(2);
  unanswered.set(purchase, requestTrackingID);
  try {
    const created = await send({ ...order, requestTrackingID });
    unanswered.delete(purchase);
    return created;
  } catch (failure) {
    if (isRefusal(failure)) unanswered.delete(purchase);
    throw failure;
  }
};
