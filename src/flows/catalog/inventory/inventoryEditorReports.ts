import type { ListingEditorPage } from '@/components/navigation/ListingEditorParams';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

type Report = (events: AnalyticEvents) => void;
type Reports = Partial<Record<ListingEditorPage, Report>>;

const ofNewListing: Reports = {
  new: (events) => events.sellerInventoryAddNewItemPageViewed(),
  'new-variant': (events) => events.sellerInventoryAddNewItemAddVariantPageViewed(),
  'edit-variant': (events) => events.sellerInventoryAddNewItemEditVariantPageViewed(),
  'remove-variant-confirm': (events) => events.sellerInventoryAddNewItemRemoveVariantConfirmPageViewed(),
  'variant-list': (events) => events.sellerInventoryAddNewItemVariantsSelectionPageViewed(),
  'advanced-settings': (events) => events.sellerInventoryAddNewItemAdvancedSettingsPageViewed(),
};
const ofEditedListing: Reports = {
  edit: (events) => events.sellerInventoryEditItemPageViewed(),
  'new-variant': (events) => events.sellerInventoryEditItemAddVariantPageViewed(),
  'edit-variant': (events) => events.sellerInventoryEditItemEditVariantPageViewed(),
  'remove-variant-confirm': (events) => events.sellerInventoryEditItemRemoveVariantConfirmPageViewed(),
  'variant-list': (events) => events.sellerInventoryEditItemVariantsSelectionPageViewed(),
  'advanced-settings': (events) => events.sellerInventoryEditItemAdvancedSettingsPageViewed(),
};

const reportWith = (reports: Reports) => (events: AnalyticEvents, page: ListingEditorPage) =>
  reports[page]?.(events);

/** Log the page views of an editor that was opened from the inventory. */
export const reportNewListing = reportWith(ofNewListing);
export const reportEditedListing = reportWith(ofEditedListing);
