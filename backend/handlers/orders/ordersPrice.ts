import { publicPickupAddress } from '@backend/handlers/stores/pickupAddresses';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { ShippingMethod } from '@/api/enums/shippingMethods';
import type { AddressItem, PickupAddress } from '@/api/models/records';
import { OrderGroupStatus } from '@/domain/enums/orders';
import { ShippingMode } from '@/domain/enums/shows';
import { cents } from './cents';
import { applyCoupons } from './ordersCoupons';
import type { Offer, OrderedItem } from './ordersOffer';
import { findPartnerBox, findSharedFees, goesTo, type Parcel, type PartnerBox } from './ordersParcels';

/** Shipping fee if neither the product nor the seller sets one. */
const FLAT_RATE = 5;
const SALES_TAX = 0.0825;
const statesWithoutSalesTax = ['AK', 'DE', 'MT', 'NH', 'OR'];

interface Shipping {
  method: ShippingMethod;
  fee: number;
  /** The order whose parcel this one joins. */
  masterOrderId?: string;
  partnerBox?: PartnerBox;
}

/**
 * The order's role in its parcel: "master" if later orders can join it and ship free. An order that ships free itself
 * is never a master: its buyer could avoid the shipping fee of all later orders.
 */
export const groupStatusOf = ({ method, fee, masterOrderId }: Shipping) => {
  if (masterOrderId) return 'slave';
  return method === 'kestrixProvide' && fee > 0 ? 'master' : 'customer';
};

const addressFields = ['firstName', 'lastName', 'line1', 'city', 'country', 'postalCode'] as const;

/** Returns the shipping address, or for a pickup the seller's address, which is never taken from the request. */
export const findDestination = (documents: Documents, offer: Offer, item: OrderedItem) => {
  if (item.shippingMethod === 'pickup') return { pickupAddress: findPickupAddress(documents, offer) };
  return { shippingAddress: item.recipientId ? undefined : item.shippingAddress };
};

const findPickupAddress = (documents: Documents, { sellerId, liveStream }: Offer): PickupAddress => {
  const { shippingMode, pickupAddress } = liveStream ?? documents.get(`stores/${sellerId}`) ?? {};
  const [own] = documents.list(`stores/${sellerId}/pickupAddresses`, {
    where: [['isDefault', '==', true]],
  });
  const address = pickupAddress ?? (own && publicPickupAddress(own.data, own.id));
  if (!Array.isArray(shippingMode) || !shippingMode.includes(ShippingMode.Pickup) || !address)
    return refuse('FAILED_PRECONDITION', 'This item cannot be picked up.');
  return address as PickupAddress;
};

export const checkShippingAddress = (address: AddressItem | undefined) => {
  const missing = addressFields.filter((field) => !address?.[field]?.trim());
  if (missing.length)
    refuse('INVALID_ARGUMENT', 'The shipping address is not complete.', badRequest(...missing));
};

const findShipping = (
  documents: Documents,
  buyerId: string | undefined,
  offer: Offer,
  parcel: Parcel,
): Shipping => {
  const { shippingFee, dropshipDetails } = offer.listing;
  if (dropshipDetails?.supplierId) {
    const partnerBox = findPartnerBox(documents, buyerId, dropshipDetails.supplierId, parcel);
    const fee = partnerBox?.amounts.qualifiedFreeShipping ? 0 : (shippingFee ?? FLAT_RATE);
    return { method: 'dropshipSupplierProvide', fee, partnerBox };
  }
  const ownFee = shippingFee ?? documents.get(`stores/${offer.sellerId}`)?.shippingFee;
  if (typeof ownFee === 'number') return { method: 'sellerProvide', fee: ownFee };
  const paid = findSharedFees(documents, buyerId, offer.sellerId).find(goesTo(parcel.shippingAddress));
  // If the first order's parcel has left already, this order gets its own.
  const master = paid?.orderGroupStatus === OrderGroupStatus.Open ? paid.id : undefined;
  return { method: 'kestrixProvide', fee: paid ? 0 : FLAT_RATE, masterOrderId: master };
};

/** Computes what the buyer pays. All prices come from the database, none from the request. */
export const priceOrder = (
  documents: Documents,
  buyerId: string | undefined,
  offer: Offer,
  item: OrderedItem,
) => {
  const { shippingAddress, pickupAddress } = findDestination(documents, offer, item);
  const subtotal = cents(offer.price * Math.max(1, item.quantity));
  const usual: Shipping = pickupAddress
    ? { method: 'pickup', fee: 0 }
    : findShipping(documents, buyerId, offer, { shippingAddress, subtotal });
  // An order that ships free gets its own parcel, shipped like the seller's other orders.
  const shipping: Shipping = offer.isShippingFree ? { method: usual.method, fee: 0 } : usual;
  const taxedIn = pickupAddress ?? shippingAddress;
  const isTaxed =
    !offer.listing.nontaxable && taxedIn?.country === 'US' && !statesWithoutSalesTax.includes(taxedIn.state);
  const coupons = applyCoupons(documents, buyerId, offer, item, { subtotal, shippingFee: shipping.fee });
  const discounted = subtotal - coupons.discounts.product;
  const salesTaxAmount = isTaxed ? cents(discounted * SALES_TAX) : 0;
  const total = cents(discounted + shipping.fee - coupons.discounts.shipping + salesTaxAmount);
  return { shipping, shippingAddress, pickupAddress, subtotal, coupons, salesTaxAmount, total };
};
