import type { Listing } from '@/domain/listing/Listing';
import { storeDoc } from '@/services/shows/showDocuments';

export const storePublicListingQuery = (storeId: string, listingId: string) =>
  storeDoc(storeId).collection<Listing>('publicListings').doc(listingId);
