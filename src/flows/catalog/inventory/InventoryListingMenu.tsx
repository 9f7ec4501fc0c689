import { useLoading } from '@/components/actions/useLoading';
import { MoreIcon } from '@/components/icons/MoreIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { AppHoldItem } from '@/components/menus/AppHoldItem';
import { AppMenu } from '@/components/menus/AppMenu';
import { withConfirmation } from '@/components/modals/withConfirmation';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface InventoryListingMenuProps {
  sellerId: string;
  listing: Listing;
  isFeatured: boolean;
  onDelete: (listing: Listing) => Promise<unknown>;
}

export const InventoryListingMenu = ({
  sellerId,
  listing,
  isFeatured,
  onDelete,
}: InventoryListingMenuProps) => {
  const { rpx } = useResponsiveContext();
  const { listingFirestoreHelper: listings } = useServiceFactory();
  const { show, hide } = useLoading();
  const addToStorefront = () =>
    listings.addStorePublicListingFromStoreListings(sellerId, [listing.id]).catch(onErrorAlert);
  const removeFromStorefront = () =>
    listings.deleteStorePublicListings(sellerId, [listing.id]).catch(onErrorAlert);
  const remove = () =>
    withConfirmation(() => {
      show();
      onDelete(listing).catch(onErrorAlert).finally(hide);
    });
  const canDelete = !isKvrSourcedListing(listing);
  return (
    <AppHoldItem
      presentOnPress
      hitSlop={10}
      menuSize={{ height: rpx(canDelete ? 88 : 44) }}
      component={({ close }) => (
        <AppMenu>
          {isFeatured ? (
            <AppMenu.Item
              isFirst
              title="Remove from Storefront"
              textStyle={{ color: Colors.Red }}
              onPress={() => close(removeFromStorefront)}
            />
          ) : (
            <AppMenu.Item isFirst title="Add to Storefront" onPress={() => close(addToStorefront)} />
          )}
          {canDelete && <AppMenu.Item title="Delete" onPress={() => close(remove)} />}
        </AppMenu>
      )}
    >
      <MoreIcon
        size={rpx(18)}
        fill="white"
        aria-label={`What to do with ${listing.name || 'this product'}`}
      />
    </AppHoldItem>
  );
};
