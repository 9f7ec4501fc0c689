import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import type { Listing } from '@/domain/listing/Listing';
import type { ListingFirestoreHelper } from '@/services/listings/ListingFirestoreHelper';
import { requireUserId } from '@/services/session/requireUserId';
import { reportEditedListingPage } from './editorPageViews';

/** What the editor needs to change a listing of a running show. */
export const editShowListing = (
  listings: ListingFirestoreHelper,
  liveStreamId: string,
  listing: Listing,
  remove: () => Promise<unknown>,
): ListingEditorParams => ({
  type: 'edit',
  listing,
  onEdit: async (edited, close) => {
    await listings.updateLiveStreamListing(liveStreamId, requireUserId(), listing.id, edited, listing);
    close();
  },
  onDelete: async (_listing, close) => {
    await remove();
    close();
  },
  onPageViewed: reportEditedListingPage,
});
