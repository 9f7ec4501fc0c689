import type { Documents } from '@backend/market';
import type { Listing } from '@/domain/listing/Listing';

/** One product stands in the inventory, on the storefront and in any of its seller's shows; listed in that order. */
export const listingCopies = (documents: Documents, sellerId: string, listingId: string) => {
  const shows = documents.list('liveStreams', { where: [['primary.userId', '==', sellerId]] });
  const places = [
    `stores/${sellerId}/listings`,
    `stores/${sellerId}/publicListings`,
    ...shows.map(({ id }) => `liveStreams/${id}/listings`),
  ];
  return places.flatMap((place) => {
    const path = `${place}/${listingId}`;
    const listing: Partial<Listing> | undefined = documents.get(path);
    return listing ? [{ path, listing }] : [];
  });
};
