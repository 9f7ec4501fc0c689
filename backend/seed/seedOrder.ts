import { describePurchase } from '@backend/handlers/orders/describePurchase';
import { addUpGroup } from '@backend/handlers/orders/orderSums';
import { findOffer, type Offer } from '@backend/handlers/orders/ordersOffer';
import { priceOrder } from '@backend/handlers/orders/ordersPrice';
import { labelOf, trackingRecordOf } from '@backend/handlers/orders/shippingLabel';
import { GiftingStatus } from '@/api/enums/orderStatuses';
import type { AddressItem } from '@/api/models/records';
import { OrderGroupStatus, OrderPickupStatus, OrderStatus } from '@/domain/enums/orders';
import { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import { DAY, type Seeding } from './seeding';

const FIRST_ORDER_NUMBER = 1001;
/** In days. */
const TIME_TO_LABEL = 0.5;
const TIME_TO_ARRIVE = 6;

export interface Purchase {
  buyer: string;
  seller: string;
  product: string;
  daysAgo: number;
  quantity?: number;
  /** How the order reaches the buyer, if not with the marketplace's own shipping label. */
  way?: 'pickup' | 'ownShipping' | 'supplier';
  /** The order whose parcel this one joins. */
  joins?: string;
  /** The user who has accepted the order as a gift. */
  giftTo?: string;
}

const withWay = (offer: Offer, { way, joins }: Purchase): Offer => {
  const changed = (listing: Partial<Listing>) => ({ ...offer, listing: { ...offer.listing, ...listing } });
  if (way === 'pickup') return { ...offer, liveStream: { shippingMode: [ShippingMode.Pickup] } };
  if (way === 'ownShipping') return changed({ shippingFee: 6.5 });
  if (way === 'supplier')
    return changed({ dropshipDetails: { supplierId: 'snug', supplierName: 'Snug Supply' } });
  return { ...offer, isShippingFree: Boolean(joins) };
};

/** Creates an order, priced like a real one. Its age decides whether it has a label and whether it has arrived. */
export const seedOrder = (seeding: Seeding, purchase: Purchase) => {
  const { documents, at, profile } = seeding;
  const { buyer, seller, product, daysAgo, quantity = 1, way, joins, giftTo } = purchase;
  const { variants }: Partial<Listing> = documents.get(`stores/${seller}/publicListings/${product}`) ?? {};
  const item = {
    sellerId: seller,
    listingId: product,
    variantId: variants?.[0]?.id,
    quantity,
    shippingMethod: way === 'pickup' ? way : undefined,
    shippingAddress: documents.get(`privateProfiles/${giftTo ?? buyer}`)?.defaultAddress as AddressItem,
  };
  const offer = withWay(findOffer(documents, item), purchase);
  const priced = priceOrder(documents, undefined, offer, item);
  if (joins) priced.shipping = { method: 'kestrixProvide', fee: 0, masterOrderId: joins };

  const number = documents.list('orders').length + FIRST_ORDER_NUMBER;
  const orderId = `order-${number}`;
  const createdAt = at(-daysAgo * DAY);
  const label =
    priced.shipping.method === 'kestrixProvide' &&
    daysAgo >= TIME_TO_LABEL &&
    labelOf(seeding.address, number);
  documents.set(`orders/${orderId}`, {
    ...describePurchase(offer, item, priced),
    ...label,
    ...(daysAgo >= TIME_TO_ARRIVE && {
      status: OrderStatus.Completed,
      orderGroupStatus: OrderGroupStatus.Completed,
      pickupStatus: way === 'pickup' ? OrderPickupStatus.Completed : undefined,
    }),
    orderNumber: String(number),
    buyerId: buyer,
    buyerName: fullDisplayName(profile(buyer)),
    buyer: profile(buyer),
    sellerId: seller,
    seller: profile(seller),
    source: { type: 'STORE', storeId: seller },
    gifting: giftTo && { recipientId: giftTo, recipient: profile(giftTo), status: GiftingStatus.Accepted },
    openboxCloseTime: undefined,
    createdAt,
    firstPurchaseAt: createdAt,
  });
  if (joins) addUpGroup(documents, joins);
  else if (label) documents.add(`orders/${orderId}/trackingRecords`, trackingRecordOf(label));
  return {
    orderId,
    order: { listingId: product, listingSnapshot: offer.listing, variantId: item.variantId },
  };
};
