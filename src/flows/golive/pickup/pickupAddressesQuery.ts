import type { PickupAddress } from '@/api/models/records';
import { storeDoc } from '@/services/shows/showDocuments';

export type StoredPickupAddress = PickupAddress & { id: string; isDefault?: boolean };

/** The addresses at which buyers can pick up their orders from this seller. */
export const pickupAddressesQuery = (storeId: string) =>
  storeDoc(storeId).collection<StoredPickupAddress>('pickupAddresses');
