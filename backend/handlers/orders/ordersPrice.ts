import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { AddressItem, PickupAddress } from '@/api/models/records';
import { ShippingMode } from '@/domain/enums/shows';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Order } from '@/domain/order/Order';
import { Timestamp } from '@/wire/values';
import { applyCoupons } from './ordersCoupons';
import type { Offer, OrderedItem } from './ordersOffer';

/** What a parcel costs where neither the seller nor the product says otherwise. */
const FLAT_RATE = 5;
/** So long later orders from the same store join the first one's parcel. */
const SHARED_PARCEL = 12 * 60 * 60_000;
const SALES_TAX = 0.0825;
const statesWithoutSalesTax = ['AK', 'DE', 'MT', 'NH', 'OR'];

export const cents = (amount: number) => Math.round(amount * 100) / 100;

const addressFields = ['firstName', 'lastName', 'line1', 'city', 'country', 'postalCode'] as const;

/** Where the order goes, or where the buyer collects it. The latter is the seller's word. */
export const findDestination = (documents: Documents, offer: Offer, item: OrderedItem) => {
  if (item.shippingMethod === 'pickup') return { pickupAddress: findPickupAddress(documents, offer) };
  return { shippingAddress: item.recipientId ? undefined : item.shippingAddress };
};

const findPickupAddress = (documents: Documents, { sellerId, liveStream }: Offer): PickupAddress => {
  const { shippingMode, pickupAddress } = liveStream ?? documents.get(`stores/${sellerId}`) ?? {};
  const [own] = documents.list(`stores/${sellerId}/pickupAddresses`, {
    where: [['isDefault', '==', true]],
  });
  const address = pickupAddress ?? (own && { ...own.data, id: own.id });
  if (!Array.isArray(shippingMode) || !shippingMode.includes(ShippingMode.Pickup) || !address)
    return refuse('FAILED_PRECONDITION', 'This item cannot be picked up.');
  return address as PickupAddress;
};

export const checkShippingAddress = (address: AddressItem | undefined) => {
  const missing = addressFields.filter((field) => !address?.[field]?.trim());
  if (missing.length)
    refuse('INVALID_ARGUMENT', 'The shipping address is not complete.', badRequest(...missing));
};

/** The order whose parcel this one can join. */
export const findOpenParcel = (
  documents: Documents,
  buyerId: string | undefined,
  { sellerId }: Pick<Offer, 'sellerId'>,
) => {
  if (!buyerId) return undefined;
  const since = Timestamp.fromMillis(Date.now() - SHARED_PARCEL);
  const [master] = documents.list('orders', {
    where: [
      ['buyerId', '==', buyerId],
      ['sellerId', '==', sellerId],
      ['shippingMethod', '==', 'kestrixProvide'],
      ['orderShipmentGroupStatus.customer', '==', false],
      ['masterOrderId', '==', null],
      ['createdAt', '>', since],
    ],
  });
  return master;
};

const isSamePlace = (one: AddressItem | undefined, other: AddressItem | undefined) =>
  addressFields.every((field) => one?.[field] === other?.[field]);

const findShipping = (
  documents: Documents,
  buyerId: string | undefined,
  offer: Offer,
  { recipientId, shippingMethod, shippingAddress }: OrderedItem,
) => {
  if (shippingMethod === 'pickup') return { method: 'pickup', fee: 0 } as const;
  if (offer.isShippingFree) return { method: 'sellerProvide', fee: 0 } as const;
  if (isKvrSourcedListing(offer.listing))
    return { method: 'dropshipSupplierProvide', fee: offer.listing.shippingFee ?? FLAT_RATE } as const;
  const storeFee = documents.get(`stores/${offer.sellerId}`)?.shippingFee;
  const ownFee = offer.listing.shippingFee ?? storeFee;
  if (typeof ownFee === 'number') return { method: 'sellerProvide', fee: ownFee } as const;
  const master = recipientId ? undefined : findOpenParcel(documents, buyerId, offer);
  const parcel: Partial<Order> | undefined = master?.data;
  return parcel && isSamePlace(parcel.shippingAddress, shippingAddress)
    ? ({ method: 'kestrixProvide', fee: 0, masterOrderId: master?.id } as const)
    : ({ method: 'kestrixProvide', fee: FLAT_RATE, masterOrderId: undefined } as const);
};

/** What the buyer pays. Nothing in it is taken from the request but the choice itself. */
export const priceOrder = (
  documents: Documents,
  buyerId: string | undefined,
  offer: Offer,
  item: OrderedItem,
) => {
  const shipping = findShipping(documents, buyerId, offer, item);
  const { shippingAddress, pickupAddress } = findDestination(documents, offer, item);
  const subtotal = cents(offer.price * Math.max(1, item.quantity));
  const taxedIn = pickupAddress ?? shippingAddress;
  const isTaxed =
    !offer.listing.nontaxable && taxedIn?.country === 'US' && !statesWithoutSalesTax.includes(taxedIn.state);
  const coupons = applyCoupons(documents, buyerId, offer, item, { subtotal, shippingFee: shipping.fee });
  const discounted = subtotal - coupons.discounts.product;
  const salesTaxAmount = isTaxed ? cents(discounted * SALES_TAX) : 0;
  const total = cents(discounted + shipping.fee - coupons.discounts.shipping + salesTaxAmount);
  return { shipping, shippingAddress, pickupAddress, subtotal, coupons, salesTaxAmount, total };
};
