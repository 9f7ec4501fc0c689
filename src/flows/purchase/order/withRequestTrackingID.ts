import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { cloud } from '@/services/cloud';
import { askForAWhile } from '@/services/rest/askForAWhile';
import { isRefusal } from '@/services/rest/isRefusal';
import { openTries } from '@/services/rest/openTries';
import { requireUserId } from '@/services/session/requireUserId';

export type UntrackedOrder = Omit<CreateOrderDtoV2, 'requestTrackingID'>;

/** Whether a try has made its order, by the server's word, never the cache's. */
const hasArrived = async (buyerId: string, requestTrackingID: string) => {
  const orders = cloud.firestore().collection('orders');
  const made = orders.where('buyerId', '==', buyerId).where('requestTrackingID', '==', requestTrackingID);
  return (await made.get({ source: 'server' })).size > 0;
};

/** The same wherever it is bought: a buyer may come back from another page. */
const purchaseKey = (buyerId: string, order: UntrackedOrder) => {
  const { sellerId, listingId, variantId, quantity, recipientId, sendItemId, sentReferralGiftId } = order;
  const purchase = [sellerId, listingId, variantId, quantity, recipientId, sendItemId, sentReferralGiftId];
  return `${buyerId}/${JSON.stringify(purchase)}`;
};

/**
 * A try without an answer may have made its order: the next one sends the same id, and is answered with that order
 * instead of being charged again. A failure of `checkNew` keeps a new order from being placed. There is no order in the
 * result when the server has it, and its answer was lost again. The page about the result calls `onSeen`: until then, the
 * answer counts as lost.
 */
export const withRequestTrackingID = async <Created>(
  order: UntrackedOrder,
  send: (order: CreateOrderDtoV2) => Promise<Created>,
  checkNew?: () => Promise<unknown>,
) => {
  const uid = requireUserId();
  const purchase = purchaseKey(uid, order);
  // Before the server is asked for anything: a buyer may leave a slow checkout and buy in a new one meanwhile.
  const { requestTrackingID, isTriedBefore } = await openTries.alone(async () => {
    const earlier = (await openTries.find(purchase))?.trace;
    const id = typeof earlier === 'string' ? earlier : String(Math.random()).slice(2);
    await openTries.keep(purchase, id);
    return { requestTrackingID: id, isTriedBefore: id === earlier };
  });
  const isFromEarlierTry = isTriedBefore && (await hasArrived(uid, requestTrackingID));
  try {
    if (!isFromEarlierTry) await checkNew?.();
  } catch (failure) {
    if (!isTriedBefore) await openTries.forget(purchase);
    throw failure;
  }

  const place = () => send({ ...order, requestTrackingID });
  let isPlaced = isFromEarlierTry;
  const created = await place().catch(async (failure) => {
    // Once the order exists, only its answer can be refused, by a busy server for one.
    if (!isPlaced && isRefusal(failure)) {
      await openTries.forget(purchase);
      throw failure;
    }
    const late = await askForAWhile(async () => {
      isPlaced ||= await hasArrived(uid, requestTrackingID);
      return isPlaced ? place() : undefined;
    });
    if (!isPlaced) throw failure;
    return late;
  });
  const isFirstAnswer = await openTries.hearAnswer(purchase, requestTrackingID);
  return {
    order: created,
    isFromEarlierTry: isFromEarlierTry || !isFirstAnswer,
    onSeen: () => openTries.see(purchase, requestTrackingID),
  };
};
