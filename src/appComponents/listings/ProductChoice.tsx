import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { ListingThumbnail, type ListingThumbnailProps } from '@/components/listings/ListingThumbnail';
import { rawListingToClientListing } from '@/services/converters/listings';

/** One of the seller's products, to be chosen: alone, unless `choice` says otherwise. */
export const ProductChoice = ({
  listing,
  selected,
  ...tile
}: ListingThumbnailProps & { selected: boolean }) => {
  const isKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  return (
    <ListingThumbnail
      choice="radio"
      {...tile}
      listing={rawListingToClientListing(listing)}
      mode={selected ? 'selected' : 'normal'}
      isKvrSourced={isKvrSourced(listing)}
    />
  );
};
