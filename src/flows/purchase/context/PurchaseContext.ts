import type { PickupAddress } from '@/api/models/records';
import type { Address } from '@/domain/address/Address';
import type { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { Profile } from '@/domain/profile/Profile';
import type { PaymentMethod } from '@/services/payment/PaymentMethod';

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
  giftReceiver?: Profile;
  source?: OrderSource;
  shippingModes: ShippingMode[];
  activeShippingMode: ShippingMode;
  isPickupOnly: boolean;
}
