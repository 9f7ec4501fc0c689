import type { PickupAddress } from '@/api/models/records';
import type { ShippingType } from '@/flows/purchase/delivery/ShippingType';

export interface ShippingInfoParams {
  shippingType: ShippingType;
  kvrFlatRateShippingFee?: number;
}
export interface PickupAddressDetailParams {
  address: PickupAddress;
  /** Whether the product can't be shipped. */
  isPickupOnly: boolean;
  storeName: string;
}
