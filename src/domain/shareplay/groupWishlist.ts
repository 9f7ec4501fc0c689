import type { Listing } from '@/domain/listing/Listing';
import type { GroupWishlistItem } from './SharePlaySession';

/** One group for each listing. Groups and their items keep the order that they came in. */
export const aggregateWishlist = <Item extends Pick<GroupWishlistItem, 'listingId'>>(items: Item[]) => {
  const groups = new Map<string, [Item, ...Item[]]>();
  for (const item of items) {
    const earlier = groups.get(item.listingId);
    groups.set(item.listingId, earlier ? [...earlier, item] : [item]);
  }
  return [...groups.values()];
};

export const wishListToClientListing = ({ listing, listingId }: GroupWishlistItem): Listing => ({
  ...listing,
  id: listingId,
  requireShipping: true,
});

export const wishlistLink = (urlCode: string, listingId: string) =>
  `/${urlCode}?present=listing_${listingId}`;

/** Another member has written the link, so accept only links to a product in a show. */
export const readWishlistLink = (linkUrl: string) => {
  const [, urlCode, present] = /^\/([^/?#]+)\?present=(listing_[^/?#&]+)$/.exec(linkUrl) ?? [];
  return urlCode && present ? { urlCode, present } : undefined;
};
