import type { PickupAddress } from '@/api/models/records';
import { ShippingMode } from '@/domain/enums/shows';

const order = [ShippingMode.Shipping, ShippingMode.Pickup];

/** The modes that a buyer can really use, in the order in which they are offered. */
export const availableShippingModes = (modes: ShippingMode[], pickupAddress: PickupAddress | undefined) =>
  modes
    .filter((mode) => mode !== ShippingMode.Pickup || pickupAddress)
    .sort((one, other) => order.indexOf(one) - order.indexOf(other));
