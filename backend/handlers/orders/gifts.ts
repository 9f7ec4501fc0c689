import { addToUserStats } from '@backend/handlers/profiles/addToUserStats';
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import type { Account, Documents, Market } from '@backend/market';
import { nameOf, sendPush } from '@backend/pushes/sendPush';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { GiftingStatus } from '@/api/enums/orderStatuses';
import { OrderStatus, ProcessingFeePayer, ReminderType } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import type { GiftOrderInfo, ProfileReminder } from '@/domain/order/ProfileReminder';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { giveCouponBack } from './ordersCoupons';
import { returnToStock } from './ordersOffer';
import { cancelOrder } from './refunds';

/** A gift order, with the show in which it was placed. */
type GiftOrder = Partial<Omit<Order, 'masterOrderId'>> & { liveStreamId?: string };

const remindersOf = (uid: string) => `privateProfiles/${uid}/reminders`;

const remind = (documents: Documents, uid: string, reminder: Pick<ProfileReminder, 'type' | 'orderInfo'>) => {
  const now = Timestamp.now();
  documents.add(remindersOf(uid), { ...reminder, processed: false, createdAt: now, updatedAt: now });
};

/** Reminds a user to add an address. There is one reminder, however many users want to send a gift. */
const remindOfAddress = (documents: Documents, uid: string) => {
  const type = ReminderType.GiftRecipientAddressRequired;
  const [reminder] = documents.list(remindersOf(uid), {
    where: [
      ['type', '==', type],
      ['processed', '==', false],
    ],
  });
  if (reminder) documents.update(`${remindersOf(uid)}/${reminder.id}`, { updatedAt: Timestamp.now() });
  else remind(documents, uid, { type });
};

/** Returns whether the user has a shipping address. If not, and somebody else asks, the user is reminded to add one. */
export const hasAddressOrRemind = (documents: Documents, { uid: asker }: Account, uid: string) => {
  const exists = isId(uid) && documents.has(`profiles/${uid}`);
  if (!exists) return refuse('NOT_FOUND', 'This person is not here any more.');
  const haveAddress = Boolean(documents.get(`privateProfiles/${uid}`)?.defaultAddress);
  if (!haveAddress && asker !== uid) remindOfAddress(documents, uid);
  return haveAddress;
};

/** Returns the receiver for a new gift order; undefined if the order is no gift. Refuses a gift that can't be sent. */
export const findReceiver = (documents: Documents, buyer: Account, recipientId: string | undefined) => {
  if (!recipientId) return undefined;
  if (recipientId === buyer.uid) return refuse('INVALID_ARGUMENT', 'This would be a gift to yourself.');
  const hasAddress = hasAddressOrRemind(documents, buyer, recipientId);
  const recipient = profileCopy(documents, recipientId);
  if (!hasAddress) {
    const name = screenNameOrNicknameWithInitial(recipient);
    return refuse('FAILED_PRECONDITION', `${name} needs to add a shipping address first.`);
  }
  return { recipientId, recipient, status: GiftingStatus.Pending };
};

const describeGift = (orderId: string, order: GiftOrder): GiftOrderInfo => {
  const { buyer = {}, buyerId = '', sellerId = '', gifting, listingId = '', listingSnapshot = {} } = order;
  return {
    orderId,
    listingId,
    listingSnapshot,
    variantId: order.variantId,
    quantity: order.quantity ?? 1,
    sender: { ...buyer, id: buyerId },
    senderId: buyerId,
    sellerId,
    recipient: { ...gifting?.recipient, id: gifting?.recipientId ?? '' },
    recipientId: gifting?.recipientId ?? '',
    liveStreamId: order.liveStreamId,
  };
};

/** Asks the receiver to accept the gift, and announces it in the show. */
export const announceGift = (market: Market, orderId: string, order: GiftOrder) => {
  const { documents } = market;
  const gift = describeGift(orderId, order);
  const { sender, senderId, recipient, recipientId, liveStreamId, listingId, listingSnapshot } = gift;
  const shippingAddress = documents.get(`privateProfiles/${recipientId}`)?.defaultAddress;
  remind(documents, recipientId, {
    type: ReminderType.GiftCreated,
    orderInfo: { ...gift, shippingAddress } as GiftOrderInfo,
  });
  sendPush(market, recipientId, {
    title: `${nameOf(documents, senderId)} has sent you a gift`,
    body: listingSnapshot.name ?? '',
    data: { type: 'giftCreated' },
  });
  if (!liveStreamId) return;
  const { name, defaultImage } = listingSnapshot;
  addShowComment(market, `liveStreams/${liveStreamId}`, {
    type: 'gifting',
    userId: senderId,
    sender: { ...sender, userId: senderId },
    receiver: { ...recipient, userId: recipientId },
    listing: { id: listingId, name, defaultImage },
  });
};

const findOwnGiftOrder = (documents: Documents, me: Account | null, orderId: string): GiftOrder => {
  const { uid } = requireUser(me);
  const order: GiftOrder | undefined = isId(orderId) ? documents.get(`orders/${orderId}`) : undefined;
  return order?.gifting?.recipientId === uid ? order : refuse('NOT_FOUND', 'This gift does not exist.');
};

const refuseUnlessPending = ({ status, gifting }: GiftOrder, what: string) => {
  const now = status === OrderStatus.Canceled ? status : gifting?.status.toLowerCase();
  if (now !== GiftingStatus.Pending.toLowerCase())
    refuse('FAILED_PRECONDITION', `can not ${what} order for status: ${now}`);
};

export const giftHandlers: Handlers = {
  userApiControllerCheckUserDefaultAddress: ({ params, me, market }) => {
    const asker = requireUser(me);
    const haveAddress = hasAddressOrRemind(market.documents, asker, params.userId);
    if (!haveAddress && asker.uid !== params.userId)
      sendPush(market, params.userId, {
        title: 'Somebody wants to send you a gift',
        body: 'Add a shipping address, so that it can reach you.',
        data: { type: 'giftRecipientAddressRequired' },
      });
    return { haveAddress };
  },

  orderApiControllerAcceptGifting: ({ params: { orderId }, me, market: { documents } }) => {
    const order = findOwnGiftOrder(documents, me, orderId);
    refuseUnlessPending(order, 'accept');
    const { recipientId = '' } = order.gifting ?? {};
    // The receiver has agreed to the address in the reminder; the default address may have changed since.
    const [reminder] = documents.list(remindersOf(recipientId), {
      where: [['orderInfo.orderId', '==', orderId]],
    });
    const { orderInfo }: Partial<ProfileReminder> = reminder?.data ?? {};
    documents.update(`orders/${orderId}`, {
      'gifting.status': GiftingStatus.Accepted,
      shippingAddress:
        orderInfo?.shippingAddress ?? documents.get(`privateProfiles/${recipientId}`)?.defaultAddress,
    });
  },

  orderApiControllerCancelOrder: ({ params: { orderId }, me, market: { documents } }) => {
    const order = findOwnGiftOrder(documents, me, orderId);
    refuseUnlessPending(order, 'cancel');
    documents.update(`orders/${orderId}`, { 'gifting.status': GiftingStatus.Rejected });
    cancelOrder(documents, orderId, {
      reason: 'The receiver declined the gift.',
      shouldRestock: true,
      processingFeePayer: ProcessingFeePayer.Kestrix,
    });
    giveCouponBack(documents, orderId);
    const gift = describeGift(orderId, order);
    returnToStock(documents, gift);
    // A seller's own gift was never counted as sold.
    if (gift.senderId !== gift.sellerId)
      addToUserStats(documents, gift.sellerId, 'productsSold', -gift.quantity);
    remind(documents, gift.senderId, { type: ReminderType.GiftRejected, orderInfo: gift });
  },
};
