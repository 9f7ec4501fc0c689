import { OrderGroupStatus, OrderPickupStatus, OrderStatus } from '@/domain/enums/orders';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { Offer, OrderedItem } from './ordersOffer';
import { groupStatusOf, type priceOrder } from './ordersPrice';

/** Returns a new order's fields about its item, shipping and price. */
export const describePurchase = (
  { listing, price }: Offer,
  { quantity, variantId, sendItemId }: OrderedItem,
  priced: ReturnType<typeof priceOrder>,
) => {
  const { shipping, shippingAddress, pickupAddress, subtotal, coupons, salesTaxAmount, total } = priced;
  const getsLabel = shipping.method === 'kestrixProvide';
  return {
    status: OrderStatus.Created,
    orderGroupStatus: OrderGroupStatus.Open,
    pickupStatus: shipping.method === 'pickup' ? OrderPickupStatus.New : undefined,
    shippingMethod: shipping.method,
    masterOrderId: shipping.masterOrderId ?? null,
    orderShipmentGroupStatus: { customer: groupStatusOf(shipping) === 'customer' },
    listingId: listing.id,
    listingSnapshot: listing,
    variantId,
    quantity,
    // Sent items and gifts have their own price, which the order list shows instead of the listing's.
    sendItem: sendItemId || price !== getVariantCurrentPrice(listing, variantId) ? { price } : undefined,
    dropshipDetails: listing.dropshipDetails && { ...listing.dropshipDetails, isDropship: true },
    openboxCloseTime: shipping.partnerBox?.closeTime,
    shippingAddress,
    pickupAddress,
    shippingLabelStatus: { generated: false, noLabel: getsLabel, disabled: !getsLabel },
    total,
    shippingFee: shipping.fee,
    couponDiscountProductAmount: coupons.discounts.product,
    couponDiscountShippingFeeAmount: coupons.discounts.shipping,
    priceComponents: { listingPrice: price, shipmentShippingMethod: shipping.method },
    orderChargeDistribution: {
      listingDiscountedSubTotal: subtotal,
      salesTaxAmount,
      shipmentDiscountedShippingFee: shipping.fee,
    },
    totalQuantitiesIncludeSlaveOrders: quantity,
    totalPriceIncludeSlaveOrders: total,
    totalRefundIncludeSlaveOrders: 0,
  };
};
