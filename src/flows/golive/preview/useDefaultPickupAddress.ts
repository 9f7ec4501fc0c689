import { map } from 'rxjs';
import { pickupAddressesQuery } from '@/flows/golive/pickup/pickupAddressesQuery';
import { collectionDataWithId } from '@/services/cloud';
import { useObservableWithCurrentUser } from '@/services/session/useObservableWithCurrentUser';

/** The signed-in seller's default pickup address. */
export const useDefaultPickupAddress = () =>
  useObservableWithCurrentUser(
    (uid) =>
      collectionDataWithId(pickupAddressesQuery(uid).where('isDefault', '==', true).limit(1)).pipe(
        map(([address]) => address),
      ),
    'current-user/store/default-pickup-address',
  );
