import type { PickupAddress } from '@/api/models/records';
import type { ShippingType } from '@/flows/purchase/delivery/ShippingType';

export interface ShippingInfoParams {
  shippingType: ShippingType;
  kvrFlatRateShippingFee?: number;
}
export interface PickupAddressDetailParams {
  address: PickupAddress;
  /** The product can't be sent. */
  isPickupOnly: boolean;
  storeName: string;
}
