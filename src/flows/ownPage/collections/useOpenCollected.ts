import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotToDataWithId } from '@/services/cloud';
import { rawListingToClientListing, storeListingItemToListing } from '@/services/converters/listings';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';
import type { CollectionEntry } from './collectionEntries';

/** Opens a bought listing as it is now, or, if it is no longer on sale, as it was when it was ordered. */
export const useOpenCollected = () => {
  const navigation = useAppModalNavigation();
  const open = async ({ sellerId, listingId, listingSnapshot }: CollectionEntry) => {
    const found = await storePublicListingQuery(sellerId, listingId).get();
    const listing = found.exists
      ? rawListingToClientListing(snapshotToDataWithId(found))
      : rawListingToClientListing(storeListingItemToListing(listingSnapshot, { id: listingId }), {
          nonPurchasable: true,
        });
    navigation.navigate('storeListingDetail', { listingId, listing, storeId: sellerId });
  };
  return usePersistFn((entry: CollectionEntry) => void open(entry).catch(onErrorAlert));
};
