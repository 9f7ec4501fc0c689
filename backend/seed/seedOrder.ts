import { OrderGroupStatus, OrderStatus } from '@/domain/enums/orders';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { Listing } from '@/domain/listing/Listing';
import { DAY, type Seeding } from './seeding';

const FIRST_ORDER_NUMBER = 1001;
const TIME_TO_ARRIVE = 6;

export interface Purchase {
  buyer: string;
  seller: string;
  product: string;
  daysAgo: number;
}

/** Parcels are on their way for some days. */
export const seedOrder = (seeding: Seeding, { buyer, seller, product, daysAgo }: Purchase) => {
  const { documents, at, profile } = seeding;
  const listingSnapshot: Partial<Listing> = documents.get(`stores/${seller}/publicListings/${product}`) ?? {};
  const variantId = listingSnapshot.variants?.[0]?.id;
  const price = getVariantCurrentPrice(listingSnapshot, variantId) ?? 0;
  const createdAt = at(-daysAgo * DAY);
  const hasArrived = daysAgo >= TIME_TO_ARRIVE;
  const number = documents.list('orders').length + FIRST_ORDER_NUMBER;
  const orderId = `order-${number}`;
  documents.set(`orders/${orderId}`, {
    orderNumber: String(number),
    buyerId: buyer,
    buyer: profile(buyer),
    sellerId: seller,
    seller: profile(seller),
    status: hasArrived ? OrderStatus.Completed : OrderStatus.Created,
    orderGroupStatus: hasArrived ? OrderGroupStatus.Completed : OrderGroupStatus.Open,
    shippingMethod: 'kestrixProvide',
    listingId: product,
    listingSnapshot: { ...listingSnapshot, id: product },
    variantId,
    quantity: 1,
    source: { type: 'STORE', storeId: seller },
    total: price,
    totalQuantitiesIncludeSlaveOrders: 1,
    totalPriceIncludeSlaveOrders: price,
    totalRefundIncludeSlaveOrders: 0,
    createdAt,
    firstPurchaseAt: createdAt,
  });
  return { orderId, order: { listingId: product, listingSnapshot, variantId } };
};
