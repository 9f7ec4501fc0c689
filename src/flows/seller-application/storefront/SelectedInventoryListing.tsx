import { TouchableOpacity } from 'react-native';
import { useShouldDisplayKvrSourcedForListingForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface SelectedInventoryListingProps {
  listing: Listing;
  size: number;
  /** Whether the product is on the storefront. */
  isSelected: boolean;
}

/** A product of the inventory. Pressing it adds it to the storefront, or removes it. */
export const SelectedInventoryListing = ({ listing, size, isSelected }: SelectedInventoryListingProps) => {
  const { listingFirestoreHelper: listings } = useServiceFactory();
  const { seller } = useOwnStore();
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForListingForCurrentSeller();
  const toggle = async () => {
    const { id, name } = listing;
    if (isSelected) await listings.deleteStorePublicListings(seller.sellerId, [id]);
    else await listings.addStorePublicListingFromStoreListings(seller.sellerId, [id]);
    const change = isSelected ? 'RemovedFromStorefront' : 'AddedToStorefront';
    const product = { ...seller, id, name };
    if (isKvrSourcedListing(listing))
      AnalyticEvents.default[`sellerDropshipProduct${change}`]({
        ...product,
        dropshipProductId: String(listing.quorviaProductId ?? ''),
      });
    else AnalyticEvents.default[`sellerProduct${change}`](product);
  };
  return (
    <TouchableOpacity
      role="checkbox"
      aria-checked={isSelected}
      aria-label={listing.name}
      onPress={() => toggle().catch(onErrorAlert)}
    >
      <ListingThumbnail
        listing={listing}
        size={size}
        mode={isSelected ? 'selected' : 'normal'}
        isKvrSourced={shouldDisplayKvrSourced(listing)}
        style={{ pointerEvents: 'none' }}
      />
    </TouchableOpacity>
  );
};
