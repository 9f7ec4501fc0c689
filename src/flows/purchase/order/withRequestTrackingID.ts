import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { OrderStatus } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import { cloud } from '@/services/cloud';
import { askForAWhile } from '@/services/rest/askForAWhile';
import { isRefusal } from '@/services/rest/isRefusal';
import { openTries } from '@/services/rest/openTries';
import { requireUserId } from '@/services/session/requireUserId';

export type UntrackedOrder = Omit<CreateOrderDtoV2, 'requestTrackingID'>;

/** The order that a try has made, by the server's word, never the cache's. */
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

/** The same wherever it is bought: a buyer may come back from another page. */
const purchaseKey = (buyerId: string, order: UntrackedOrder) => {
  const { sellerId, listingId, variantId, quantity, recipientId, sendItemId, sentReferralGiftId } = order;
  const purchase = [sellerId, listingId, variantId, quantity, recipientId, sendItemId, sentReferralGiftId];
  return `${buyerId}/${JSON.stringify(purchase)}`;
};

/** All presses that wait for their answer: the refusal of one says nothing of another with the same id. */
const underWay = new Set<{ requestTrackingID: string }>();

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
): Promise<Outcome<Created>> => {
  const uid = requireUserId();
  const purchase = purchaseKey(uid, order);
  // Before the server is asked for anything: a buyer may leave a slow checkout and buy in a new one meanwhile.
  const press = await openTries.alone(async () => {
    const earlier = (await openTries.find(purchase))?.trace;
    const id = typeof earlier === 'string' ? earlier : String(Math.random()).slice(2);
    await openTries.keep(purchase, id);
    const begun = { requestTrackingID: id, isTriedBefore: id === earlier };
    underWay.add(begun);
    return begun;
  });
  const { requestTrackingID, isTriedBefore } = press;
  /** The next press is a new one, unless another with this id is still under way, or has made the order. */
  const giveUp = () =>
    openTries.alone(async () => {
      underWay.delete(press);
      const isShared = [...underWay].some((other) => other.requestTrackingID === requestTrackingID);
      const open = await openTries.find(purchase);
      if (!isShared && open?.trace === requestTrackingID && !open.isAnswered)
        await openTries.forget(purchase);
    });

  try {
    const earlier = isTriedBefore ? await findMade(uid, requestTrackingID) : undefined;
    // The server would answer with the cancelled order, and nothing would come.
    if (earlier?.status === OrderStatus.Canceled) {
      await openTries.see(purchase, requestTrackingID);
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
      // Another press with this id may have had its answer meanwhile: then nobody is to read that the order failed.
      isPlaced ||= await openTries.isAnswered(purchase, requestTrackingID);
      // Once the order exists, only its answer can be refused, by a busy server for one.
      if (!isPlaced && isRefusal(failure)) {
        await giveUp();
        throw failure;
      }
      const late = await askForAWhile(async () => {
        isPlaced ||= !!(await findMade(uid, requestTrackingID));
        return isPlaced ? place() : undefined;
      });
      if (!isPlaced) throw failure;
      return late;
    });
    const isFirstAnswer = await openTries.hearAnswer(purchase, requestTrackingID);
    return {
      order: created,
      isFromEarlierTry: !!earlier || !isFirstAnswer,
      onSeen: () => openTries.see(purchase, requestTrackingID),
    };
  } finally {
    underWay.delete(press);
  }
};
