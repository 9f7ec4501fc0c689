import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { ListingThumbnail, type ListingThumbnailProps } from '@/components/listings/ListingThumbnail';
import { rawListingToClientListing } from '@/services/converters/listings';

/** A selectable product of the signed-in seller: a radio button, unless `choice` is "checkbox". */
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
