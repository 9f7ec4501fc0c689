import { map, of } from 'rxjs';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { collectionQuery } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { forgiveLeaving } from '@/services/session/forgiveLeaving';
import { storeDoc } from '@/services/shows/showDocuments';

/** Creates a hook that counts a store's listings, live, but no more than `minimum`. 0 until they have loaded. */
const listingCountHook =
  (collection: string, keyEnding: string) =>
  (profile: Profile | null | undefined, minimum: number, ignored = false) =>
    useObservable(
      () =>
        profile && isSeller(profile) && !ignored
          ? collectionQuery(storeDoc(profile.id).collection(collection).limit(Math.max(1, minimum))).pipe(
              map(({ size }) => size),
              forgiveLeaving(),
            )
          : of(0),
      `store:${profile?.id}:recent-${minimum}-${keyEnding}${ignored ? ':ignored' : ''}`,
      0,
    );

export const useInventoryListingCount = listingCountHook('listings', 'inventory-listings');
export const useStorFavoritesListingCount = listingCountHook('publicListings', 'public-listings');
