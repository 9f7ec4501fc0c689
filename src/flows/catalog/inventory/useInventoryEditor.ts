import { useStore } from '@/appComponents/currentShow/useStore';
import { useLoading } from '@/components/actions/useLoading';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing, NewListing } from '@/domain/listing/Listing';
import { useNavigateToEditListingDetail } from '@/flows/catalog/useNavigateToEditListingDetail';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { rawListingToClientListing } from '@/services/converters/listings';
import { alertResourceGone } from '@/services/errors/alertResourceGone';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { reportEditedListing, reportNewListing } from './inventoryEditorReports';

interface InventoryEditorOptions {
  sellerId: string;
  onCreated: (listing: Listing) => void;
  /** `listing` is null if it was deleted. */
  onChanged: (id: string, listing: Listing | null) => void;
}

/** Creates, edits and deletes listings of the seller's own store. */
export const useInventoryEditor = ({ sellerId, onCreated, onChanged }: InventoryEditorOptions) => {
  const { listingFirestoreHelper: listings } = useServiceFactory();
  const store = useStore(sellerId, null);
  const rootNavigation = useRootNavigation();
  const openEditor = useNavigateToEditListingDetail();
  const loading = useLoading();
  const describe = ({ id, name = '' }: Pick<Listing, 'id' | 'name'>) => ({
    sellerId,
    sellerName: store?.name ?? '',
    id,
    name,
  });

  /** Never fails: the listing is already saved, and an error would keep the editor open as if it weren't. */
  const readBack = async (saved: Listing) =>
    (await listings.getStoreListing(sellerId, saved.id).catch(onErrorIgnore)) ?? saved;

  const onCreate = async (record: NewListing, close: () => void) => {
    const { id } = await listings.createStoreListing(sellerId, record);
    const stored = await readBack({ ...record, id, createdAt: undefined });
    onCreated(stored);
    AnalyticEvents.default.sellerProductAdded(describe(stored));
    close();
  };
  const { onPromise: remove } = useOnPromise(async (listing: Listing, close?: () => void) => {
    await listings.deleteStoreListing(sellerId, listing.id);
    AnalyticEvents.default.sellerProductRemoved(describe(listing));
    onChanged(listing.id, null);
    close?.();
  });
  const { onPromise: save } = useOnPromise(async (record: Listing, current: Listing, close: () => void) => {
    const saved = { ...record, id: current.id };
    await listings.updateStoreListing(sellerId, current.id, saved, current);
    onChanged(current.id, await readBack(saved));
    close();
  });
  /**
   * Loads the listing again before it is edited. On saving, the server subtracts what was sold since this copy was
   * loaded. With an old copy, it would also subtract sales that the seller has already deducted from the stock.
   */
  const { onPromise: edit } = useOnPromise(async ({ id }: Listing) => {
    loading.show();
    const listing = await listings.getStoreListing(sellerId, id).finally(loading.hide);
    if (listing)
      openEditor({
        type: 'edit',
        listing,
        onEdit: (record, close) => save(record, listing, close),
        onDelete: (_listing, close) => remove(listing, close),
        onPageViewed: reportEditedListing,
      });
    else {
      onChanged(id, null);
      alertResourceGone();
    }
  });
  return {
    create: () => openEditor({ type: 'new', onCreate, onPageViewed: reportNewListing }),
    remove,
    open: (listing: Listing) => {
      if (isKvrSourcedListing(listing))
        rootNavigation.navigate('storeListingDetail', {
          listingId: listing.id,
          storeId: sellerId,
          listing: rawListingToClientListing(listing),
        });
      else void edit(listing);
    },
  };
};
