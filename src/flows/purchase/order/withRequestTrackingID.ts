import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { OrderStatus } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import { cloud } from '@/services/cloud';
import { isRefusal } from '@/services/rest/isRefusal';
import { pollForAWhile } from '@/services/rest/pollForAWhile';
import { unconfirmedRequests } from '@/services/rest/unconfirmedRequests';
import { requireUserId } from '@/services/session/requireUserId';

export type UntrackedOrder = Omit<CreateOrderDtoV2, 'requestTrackingID'>;

/** Fetches the order that an earlier attempt has placed, if any. Asks the server, never the cache. */
const findMade = async (buyerId: string, requestTrackingID: string) => {
  const orders = cloud.firestore().collection<Order>('orders');
  const made = orders.where('buyerId', '==', buyerId).where('requestTrackingID', '==', requestTrackingID);
  return (await made.get({ source: 'server' })).docs[0]?.data();
};

interface Outcome<Created> {
  order: Created | undefined;
  isFromEarlierTry: boolean;
  onSeen: () => Promise<void>;
}

/** Identifies a purchase by what is bought, not by the page, since the buyer may retry from another page. */
const purchaseKey = (buyerId: string, order: UntrackedOrder) => {
  const { sellerId, listingId, variantId, quantity, recipientId, sendItemId, sentReferralGiftId } = order;
  const purchase = [sellerId, listingId, variantId, quantity, recipientId, sendItemId, sentReferralGiftId];
  return `${buyerId}/${JSON.stringify(purchase)}`;
};

/** Attempts that wait for a response. If one is refused, another one with the same id may still succeed. */
const underWay = new Set<{ requestTrackingID: string }>();

/**
 * Places an order without charging twice. An attempt without a response may have succeeded: the next one sends the same
 * id, and gets the existing order instead of being charged again. `checkNew` runs before a new order is placed, and
 * prevents it by throwing. The result has no `order` if the order exists, but its response was lost again. The result
 * page must call `onSeen`: until then, the response counts as lost.
 */
export const withRequestTrackingID = async <Created>(
  order: UntrackedOrder,
  send: (order: CreateOrderDtoV2) => Promise<Created>,
  checkNew?: () => Promise<unknown>,
): Promise<Outcome<Created>> => {
  const uid = requireUserId();
  const purchase = purchaseKey(uid, order);
  // Stored before any request is sent: the buyer may leave a slow checkout and buy in a new one meanwhile.
  const press = await unconfirmedRequests.alone(async () => {
    const earlier = (await unconfirmedRequests.find(purchase))?.trace;
    const id = typeof earlier === 'string' ? earlier : String(Math.random()).slice(2);
    await unconfirmedRequests.keep(purchase, id);
    const begun = { requestTrackingID: id, isTriedBefore: id === earlier };
    underWay.add(begun);
    return begun;
  });
  const { requestTrackingID, isTriedBefore } = press;
  /** Lets the next attempt use a new id, unless another one with this id is still running, or has placed the order. */
  const giveUp = () =>
    unconfirmedRequests.alone(async () => {
      underWay.delete(press);
      const isShared = [...underWay].some((other) => other.requestTrackingID === requestTrackingID);
      const unconfirmed = await unconfirmedRequests.find(purchase);
      if (!isShared && unconfirmed?.trace === requestTrackingID && !unconfirmed.isAnswered)
        await unconfirmedRequests.forget(purchase);
    });

  try {
    const earlier = isTriedBefore ? await findMade(uid, requestTrackingID) : undefined;
    // For this id the server would return the cancelled order, and the buyer would get nothing: order with a new id.
    if (earlier?.status === OrderStatus.Canceled) {
      await unconfirmedRequests.see(purchase, requestTrackingID);
      return await withRequestTrackingID(order, send, checkNew);
    }
    if (!earlier)
      await checkNew?.().catch(async (failure) => {
        if (!isTriedBefore) await giveUp();
        throw failure;
      });

    const place = () => send({ ...order, requestTrackingID });
    let isPlaced = !!earlier;
    const created = await place().catch(async (failure) => {
      // If another attempt with this id has succeeded meanwhile, the buyer must not read that the order failed.
      isPlaced ||= await unconfirmedRequests.hasResponse(purchase, requestTrackingID);
      // Once the order exists, a refusal (by a busy server, for example) concerns only the response, not the order.
      if (!isPlaced && isRefusal(failure)) {
        await giveUp();
        throw failure;
      }
      const late = await pollForAWhile(async () => {
        isPlaced ||= !!(await findMade(uid, requestTrackingID));
        return isPlaced ? place() : undefined;
      });
      if (!isPlaced) throw failure;
      return late;
    });
    const isFirstResponse = await unconfirmedRequests.recordResponse(purchase, requestTrackingID);
    return {
      order: created,
      isFromEarlierTry: !!earlier || !isFirstResponse,
      onSeen: () => unconfirmedRequests.see(purchase, requestTrackingID),
    };
  } finally {
    underWay.delete(press);
  }
};
