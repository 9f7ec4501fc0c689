import type { Profile } from '@/domain/profile/Profile';
import type { Order, OrderMode } from './Order';

export type GiftRole = 'sender' | 'receiver' | 'seller';

const buyerOf = ({ buyerId = '', buyer }: Order): Profile => ({ id: buyerId, ...buyer });
const sellerOf = ({ sellerId = '', seller }: Order): Profile => ({ id: sellerId, ...seller });
const recipientOf = ({ gifting }: Order): Profile => ({
  id: gifting?.recipientId ?? '',
  ...gifting?.recipient,
});

/** The person shown on an order's page: the other party, or the receiver if sellers give away their own product. */
export const getOrderPrimaryRelatedProfile = (mode: OrderMode, uid: string | undefined, order: Order) => {
  const isGiver = Boolean(order.gifting) && order.buyerId === uid;
  if (mode === 'seller') return isGiver ? recipientOf(order) : buyerOf(order);
  return isGiver && order.buyerId === order.sellerId ? recipientOf(order) : sellerOf(order);
};

/** The giver of a gift isn't allowed to see its address. */
export const maySeeDestination = (uid: string | undefined, { gifting, sellerId }: Order) =>
  !gifting || uid === gifting.recipientId || uid === sellerId;

/** Whether the address has a person's avatar beside it, instead of a location icon. */
export const showsPersonBesideAddress = (mode: OrderMode, uid: string | undefined, order: Order) =>
  order.shippingMethod !== 'pickup' &&
  (!order.gifting || order.buyerId === (mode === 'buyer' ? order.sellerId : uid));

/** The other people involved in a gift. Sellers see them only if they gave the gift themselves. */
export const getGiftingParties = (mode: OrderMode, uid: string | undefined, order: Order) => {
  const parties: { role: GiftRole; profile: Profile }[] = [];
  if (!order.gifting || (mode === 'seller' && order.buyerId !== uid)) return parties;
  if (order.gifting.recipientId === uid) parties.push({ role: 'sender', profile: buyerOf(order) });
  else parties.push({ role: 'receiver', profile: recipientOf(order) });
  if (order.sellerId !== order.buyerId) parties.push({ role: 'seller', profile: sellerOf(order) });
  return parties;
};
