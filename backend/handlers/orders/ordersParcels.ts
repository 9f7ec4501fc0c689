import type { Documents } from '@backend/market';
import type { OrderPreview } from '@/api/models/orders';
import type { AddressItem } from '@/api/models/records';
import { OrderGroupStatus } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import type { QuerySpec } from '@/wire/documents';
import { Timestamp } from '@/wire/values';
import { cents } from './cents';

const HOUR = 60 * 60_000;
/** So long later orders from the same store join the first one's parcel. */
const SHARED_PARCEL = 12 * HOUR;

/** `brandPartners/{supplierId}`: orders within so many hours of the first ship free from this sum on. */
export interface BrandPartner {
  freeShippingThreshold: number;
  openBoxHours: number;
}
export interface PartnerBox {
  closeTime: Timestamp;
  /** The orders that are in it already. */
  packedOrderIds: string[];
  amounts: NonNullable<OrderPreview['dropshipAmounts']>;
}
/** What the order that is being priced would send. A gift has no address yet. */
export interface Parcel {
  shippingAddress: AddressItem | undefined;
  subtotal: number;
}

interface EarlierOrder extends Pick<Order, 'id' | 'gifting' | 'shippingAddress'> {
  openboxCloseTime?: Timestamp;
  orderChargeDistribution?: { listingDiscountedSubTotal: number };
}

/** A gift goes to somebody else: nothing of its buyer's can be packed with it. */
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

/** The buyer's orders at a store whose parcels later ones can join: one for each address. */
export const findOpenParcels = (documents: Documents, buyerId: string | undefined, sellerId: string) =>
  listOwnOrders(documents, buyerId, [
    ['sellerId', '==', sellerId],
    ['shippingMethod', '==', 'kestrixProvide'],
    ['orderShipmentGroupStatus.customer', '==', false],
    ['masterOrderId', '==', null],
    ['orderGroupStatus', '==', OrderGroupStatus.Open],
    ['createdAt', '>', Timestamp.fromMillis(Date.now() - SHARED_PARCEL)],
  ]);

/** The partner's box with this order in it, open already or opened by it. Not every partner offers one. */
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
