/*
 * Translates the pages of the listing editor into analytics events. The two functions share one
 * signature, so either can serve as an editor's page-view callback, and the choice between them
 * records where the editor was opened: from the catalog's creation flow or from an existing
 * listing.
 */
import type { ListingEditorPage } from '@/components/navigation/ListingEditorParams';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

type Report = (events: AnalyticEvents, page: ListingEditorPage) => void;

/** For the editor opened with "Create New" in the show's catalog. */
export const reportNewListingPage: Report = (events, page) => {
  // There is no case for 'edit', since this flow starts at 'new'. A page without a case leaves the
  // switch and logs nothing.
  switch (page) {
    case 'new':
      return events.sellerShowCatalogCreateNewItemActionSheetViewed();
    case 'new-variant':
      return events.sellerShowCatalogNewItemAddVariantActionSheetViewed();
    case 'edit-variant':
      return events.sellerShowCatalogNewItemEditVariantActionSheetViewed();
    case 'remove-variant-confirm':
      return events.sellerShowCatalogNewItemRemoveVariantConfirmActionSheetViewed();
    case 'variant-list':
      return events.sellerShowCatalogNewItemVariantsSelectionActionSheetViewed();
    case 'advanced-settings':
      return events.sellerShowCatalogAdvancedSettingsActionSheetViewed();
  }
};

/** For the editor opened from an existing listing of the show. */
export const reportEditedListingPage: Report = (events, page) => {
  // Mirrors the switch above with 'edit' in place of 'new'; here it is 'new' that logs nothing.
  switch (page) {
    case 'edit':
      return events.sellerShowItemDetailEditActionSheetViewed();
    case 'new-variant':
      return events.sellerShowItemDetailEditAddVariantActionSheetViewed();
    case 'edit-variant':
      return events.sellerShowItemDetailEditEditVariantActionSheetViewed();
    case 'remove-variant-confirm':
      return events.sellerShowItemDetailEditRemoveVariantConfirmActionSheetViewed();
    case 'variant-list':
      return events.sellerShowItemDetailEditVariantsSelectionActionSheetViewed();
    // The same event as in the creation flow, so advanced settings cannot be told apart by origin
    // in the analytics.
    case 'advanced-settings':
      return events.sellerShowCatalogAdvancedSettingsActionSheetViewed();
  }
};
