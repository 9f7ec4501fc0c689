import type { PickupAddress } from '@/api/models/records';
import { storeDoc } from '@/services/shows/showDocuments';

export type StoredPickupAddress = PickupAddress & { id: string; isDefault?: boolean };

/** Where buyers may collect what they bought of this seller. */
export const pickupAddressesQuery = (storeId: string) =>
  storeDoc(storeId).collection<StoredPickupAddress>('pickupAddresses');
