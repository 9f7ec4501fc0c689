/*
 * Builds the editor's parameters for a listing of a live show, tying saving to the listings helper
 * and deletion to the caller's remove function.
 */
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import type { Listing } from '@/domain/listing/Listing';
import type { ListingFirestoreHelper } from '@/services/listings/ListingFirestoreHelper';
import { requireUserId } from '@/services/session/requireUserId';
import { reportEditedListingPage } from './editorPageViews';

/** Returns the parameters with which the editor changes a listing of a live show. */
export const editShowListing = (
  listings: ListingFirestoreHelper,
  liveStreamId: string,
  listing: Listing,
  remove: () => Promise<unknown>,
): ListingEditorParams => ({
  type: 'edit',
  listing,
  // The editor closes after the update has succeeded; a rejected update leaves it open. The user
  // id is read at saving time, not when the parameters are built.
  onEdit: async (edited, close) => {
    await listings.updateLiveStreamListing(liveStreamId, requireUserId(), listing.id, edited, listing);
    close();
  },
  // The listing passed in is ignored, because remove already knows its target.
  onDelete: async (_listing, close) => {
    await remove();
    close();
  },
  onPageViewed: reportEditedListingPage,
});
