import type { Hub } from '@backend/hub/hub';
import { asapScheduler, observeOn } from 'rxjs';
import { Timestamp } from '@/wire/values';

const publicListing = /^stores\/(?<storeId>[^/]+)\/publicListings\/(?<listingId>[^/]+)$/;

/** Updates the copies of listings in free gifts, and deactivates the gifts of a deleted listing. */
export const followGiftListings = ({ documents }: Pick<Hub, 'documents'>) => {
  documents.commits$.pipe(observeOn(asapScheduler)).subscribe((paths) => {
    for (const path of paths) {
      const { storeId, listingId } = publicListing.exec(path)?.groups ?? {};
      if (!storeId || !listingId) continue;
      const listing = documents.get(path);
      const change = listing ? { listing: { ...listing, id: listingId } } : { active: false };
      const gifts = documents.list('referralGifts', {
        where: [
          ['storeId', '==', storeId],
          ['listingId', '==', listingId],
        ],
      });
      for (const { id } of gifts)
        documents.update(`referralGifts/${id}`, { ...change, updatedAt: Timestamp.now() });
    }
  });
};
