import type { PickupAddress } from '@/api/models/records';
import type { Address } from '@/domain/address/Address';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { Profile } from '@/domain/profile/Profile';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';

/** What the server wants for an order, in dollars. */
export interface OrderFees {
  subtotal: number;
  shippingFee: number;
  couponDiscountProductAmount: number;
  couponDiscountShippingFeeAmount: number;
  salesTaxAmount: number;
  total: number;
}

/** One checkout, from "Buy Now" to the order. Nobody changes it in place: screens hand on copies. */
export interface PurchaseContext {
  /** The seller's id; events have none. */
  storeId: string | undefined;
  storeName: string;
  listing: Listing;
  quantity: number;
  variantId?: string;
  shippingAddress?: Address;
  pickupAddress?: PickupAddress;
  paymentMethod?: PaymentMethod;
  /** The chosen ones, and those that could be. */
  coupons: UniversalRedeemedCoupon[];
  usableCoupons: UniversalRedeemedCoupon[];
  /** What the host sent, or the buyer won. */
  sendItem?: { id: string };
  giftReceiver?: Profile;
  source?: OrderSource;
  shippingModes: ShippingMode[];
  activeShippingMode: ShippingMode;
  isPickupOnly: boolean;
  /** Missing until the server has answered for the choice as it is now. */
  fees?: OrderFees;
  openBoxInfo?: OpenBoxInfo;
  /** Why the fees are missing. */
  error?: unknown;
  /** Packed as a gift, with this message or, when empty, without one. */
  sendAsGiftMsg?: string;
}
