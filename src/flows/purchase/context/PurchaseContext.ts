import type { PickupAddress } from '@/api/models/records';
import type { Address } from '@/domain/address/Address';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import type { Profile } from '@/domain/profile/Profile';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';

/** What the server charges for an order, in dollars. */
export interface OrderFees {
  subtotal: number;
  shippingFee: number;
  couponDiscountProductAmount: number;
  couponDiscountShippingFeeAmount: number;
  salesTaxAmount: number;
  total: number;
}

/** One checkout, from "Buy Now" to the order. Never changed in place: screens pass on changed copies. */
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
  /** The selected coupons; `usableCoupons` are all that can be selected. */
  coupons: UniversalRedeemedCoupon[];
  usableCoupons: UniversalRedeemedCoupon[];
  /** Set if the host offered the product to this buyer, for example after an auction that the buyer has won. */
  sendItem?: { id: string };
  giftReceiver?: Profile;
  source?: OrderSource;
  shippingModes: ShippingMode[];
  activeShippingMode: ShippingMode;
  isPickupOnly: boolean;
  /** Missing until the server has returned the fees of the current selection. */
  fees?: OrderFees;
  openBoxInfo?: OpenBoxInfo;
  /** Why the fees are missing. */
  error?: unknown;
  /** Set if the order is packed as a gift: the message that comes with it, or an empty string for none. */
  sendAsGiftMsg?: string;
}
