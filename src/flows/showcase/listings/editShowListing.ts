import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import type { Listing } from '@/domain/listing/Listing';
import type { ListingFirestoreHelper } from '@/services/listings/ListingFirestoreHelper';
import { requireUserId } from '@/services/session/requireUserId';
import { reportEditedListingPage } from './editorPageViews';

interface Ending {
  remove: () => Promise<unknown>;
  /** Closes the editor. */
  leave: () => void;
}

/** What the editor needs to change a listing of a running show. */
export const editShowListing = (
  listings: ListingFirestoreHelper,
  liveStreamId: string,
  listing: Listing,
  { remove, leave }: Ending,
): ListingEditorParams => ({
  type: 'edit',
  listing,
  onEdit: async (edited) => {
    await listings.updateLiveStreamListing(liveStreamId, requireUserId(), listing.id, edited, listing);
    leave();
  },
  onDelete: async () => {
    await remove();
    leave();
  },
  onPageViewed: reportEditedListingPage,
});
