import type { Listing, NewListing } from '@/domain/listing/Listing';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export type ListingEditorPage =
  | 'new'
  | 'edit'
  | 'variant-list'
  | 'new-variant'
  | 'edit-variant'
  | 'remove-variant-confirm'
  | 'advanced-settings';

export interface ListingEditorReports {
  /** Called once for each page of the editor that shows. */
  onPageViewed?: (events: AnalyticEvents, page: ListingEditorPage) => void;
}

/**
 * The editor neither saves the listing nor closes itself: its opener does both. `close` closes only this editor,
 * however late it is called.
 */
export type ListingEditorParams = ListingEditorReports &
  (
    | { type: 'new'; onCreate: (listing: NewListing, close: () => void) => unknown }
    | {
        type: 'edit';
        listing: Listing;
        onEdit: (listing: Listing, close: () => void) => unknown;
        onDelete: (listing: Listing, close: () => void) => unknown;
      }
  );
