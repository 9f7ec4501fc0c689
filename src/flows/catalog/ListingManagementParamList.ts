import type { ListingEditorParams, ListingEditorReports } from '@/components/navigation/ListingEditorParams';
import type { ListingVariant } from '@/domain/listing/Listing';

export interface EditVariantsParams extends ListingEditorReports {
  variants?: ListingVariant[];
  /** Whether the listing itself is new. */
  type: 'new' | 'edit';
  /** Called once, when the page is left; with undefined if the list is empty. */
  onSave: (variants?: ListingVariant[]) => void;
}
export interface EditVariantParams extends ListingEditorReports {
  /** Missing for a new variant. */
  variant?: ListingVariant;
  allowRemove: boolean;
  /** Whether a variant other than `id` already has this name. */
  hasDuplicate: (id: string | undefined, name: string) => boolean;
  update: (variant: ListingVariant) => void;
  remove: () => void;
}
export interface ConfirmRemovalParams extends ListingEditorReports {
  remove: () => void;
}
export interface AdvancedSettingsParams extends ListingEditorReports {
  /** Deletes the listing. Must call `leave` to close this page before it closes the editor. */
  onDelete?: (leave: () => Promise<void>) => unknown;
}

/** The pages of the listing editor. Several stacks contain them. */
export type ListingManagementParamList = {
  _editListingDetail: ListingEditorParams;
  _editListingVariants: EditVariantsParams;
  _editListingVariant: EditVariantParams;
  _editListingRemoveVariantConfirm: ConfirmRemovalParams;
  _editListingAdvancedSettings: AdvancedSettingsParams;
  _freeListingNote: undefined;
  _taxSettings: undefined;
};
