import type { Documents } from '@backend/market';
import type { OrderPreview } from '@/api/models/orders';
import type { AddressItem } from '@/api/models/records';
import { OrderGroupStatus } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import type { QuerySpec } from '@/wire/documents';
import { Timestamp } from '@/wire/values';
import { cents } from './cents';

const HOUR = 60 * 60_000;
/** In ms. How long the shipping fee of an order also covers later orders from the same store. */
const SHARED_FEE = 12 * HOUR;

/**
 * The document `brandPartners/{supplierId}`. A buyer's orders within `openBoxHours` of the first one ship free once
 * they add up to `freeShippingThreshold`.
 */
export interface BrandPartner {
  freeShippingThreshold: number;
  openBoxHours: number;
}
export interface PartnerBox {
  closeTime: Timestamp;
  /** The orders that are in the box already. */
  packedOrderIds: string[];
  amounts: NonNullable<OrderPreview['dropshipAmounts']>;
}
/** The content and address of the order that is being priced. A gift has no address yet. */
export interface Parcel {
  shippingAddress: AddressItem | undefined;
  subtotal: number;
}

interface EarlierOrder extends Pick<Order, 'id' | 'gifting' | 'shippingAddress' | 'orderGroupStatus'> {
  openboxCloseTime?: Timestamp;
  orderChargeDistribution?: { listingDiscountedSubTotal: number };
}

/** Leaves out gifts: they go to somebody else, so the buyer's other orders can't join their parcels. */
const listOwnOrders = (documents: Documents, buyerId: string | undefined, where: QuerySpec['where']) =>
  buyerId
    ? documents
        .list('orders', { where: [['buyerId', '==', buyerId], ...where] })
        .map(({ id, data }): EarlierOrder => ({ ...data, id }))
        .filter(({ gifting }) => !gifting)
    : [];

const placeFields = ['firstName', 'lastName', 'line1', 'line2', 'city', 'country', 'postalCode'] as const;

export const goesTo =
  (address: AddressItem | undefined) =>
  ({ shippingAddress }: EarlierOrder) =>
    placeFields.every((field) => (address?.[field] ?? '') === (shippingAddress?.[field] ?? ''));

/** Lists the buyer's orders from this store whose shipping fee also covers a later order: one for each address. */
export const findSharedFees = (documents: Documents, buyerId: string | undefined, sellerId: string) =>
  listOwnOrders(documents, buyerId, [
    ['sellerId', '==', sellerId],
    ['shippingMethod', '==', 'kestrixProvide'],
    ['orderShipmentGroupStatus.customer', '==', false],
    ['masterOrderId', '==', null],
    ['createdAt', '>', Timestamp.fromMillis(Date.now() - SHARED_FEE)],
  ]).filter(({ orderGroupStatus }) => orderGroupStatus !== OrderGroupStatus.Canceled);

/** Returns the brand partner's box that this order joins or opens; undefined if the partner offers none. */
export const findPartnerBox = (
  documents: Documents,
  buyerId: string | undefined,
  supplierId: string,
  { shippingAddress, subtotal }: Parcel,
): PartnerBox | undefined => {
  const { freeShippingThreshold, openBoxHours = 0 }: Partial<BrandPartner> =
    documents.get(`brandPartners/${supplierId}`) ?? {};
  if (!freeShippingThreshold) return undefined;
  const packed = listOwnOrders(documents, buyerId, [
    ['dropshipDetails.supplierId', '==', supplierId],
    ['openboxCloseTime', '>', Timestamp.now()],
  ]).filter(goesTo(shippingAddress));
  const worth = packed.reduce(
    (sum, order) => sum + (order.orderChargeDistribution?.listingDiscountedSubTotal ?? 0),
    subtotal,
  );
  const freeShippingDiff = Math.max(0, cents(freeShippingThreshold - worth));
  return {
    closeTime: packed[0]?.openboxCloseTime ?? Timestamp.fromMillis(Date.now() + openBoxHours * HOUR),
    packedOrderIds: packed.map(({ id }) => id),
    amounts: { freeShippingThreshold, freeShippingDiff, qualifiedFreeShipping: freeShippingDiff === 0 },
  };
};
