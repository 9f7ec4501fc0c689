import type { Listing } from '@/domain/listing/Listing';
import type { GiveawayItem } from './GiveawayItem';

/** The prize with the giveaway's own texts and pictures. A field that the host has cleared stays empty. */
export const displayListing = ({
  listing,
  title,
  description,
  coverImages,
}: Pick<GiveawayItem, 'listing' | 'title' | 'description' | 'coverImages'>): Listing => ({
  ...listing,
  name: title ?? listing.name,
  description: description ?? listing.description,
  ...(coverImages && { defaultImage: coverImages[0], extraImages: coverImages.slice(1) }),
});
