import type { Documents } from '@backend/market';
import type { Listing } from '@/domain/listing/Listing';

/** Returns all copies of a listing: first in the inventory, then on the storefront, then in the seller's shows. */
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
