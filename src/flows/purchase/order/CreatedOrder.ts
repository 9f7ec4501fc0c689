import type { AddressItem, PickupAddress } from '@/api/models/records';
import type { Listing } from '@/domain/listing/Listing';

/** An order as the server returns it: the app computes nothing in it. */
export interface CreatedOrder {
  orderId: string;
  orderNumber?: string;
  total: number;
  shippingFee: number;
  sellerId?: string;
  isFirstPurchaseFromSeller?: boolean;
  shippingAddress?: AddressItem;
  pickupAddress?: PickupAddress;
  listingSnapshot?: Partial<Listing>;
  variantId?: string;
  quantity?: number;
  priceComponents?: { listingPrice?: number };
  orderChargeDistribution?: { salesTaxAmount?: number; shipmentDiscountedShippingFee?: number };
  couponDiscountProductAmount?: number;
  couponDiscountShippingFeeAmount?: number;
}
