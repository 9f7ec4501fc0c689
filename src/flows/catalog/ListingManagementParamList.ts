import type { ListingEditorParams, ListingEditorReports } from '@/components/navigation/ListingEditorParams';
import type { ListingVariant } from '@/domain/listing/Listing';

export interface EditVariantsParams extends ListingEditorReports {
  variants?: ListingVariant[];
  /** Whether the listing itself is new. */
  type: 'new' | 'edit';
  /** Gets the list once, when its page is left; nothing when it is empty. */
  onSave: (variants?: ListingVariant[]) => void;
}
export interface EditVariantParams extends ListingEditorReports {
  /** Missing for a new one. */
  variant?: ListingVariant;
  allowRemove: boolean;
  /** Whether another variant than the one with this id has the name. */
  hasDuplicate: (id: string | undefined, name: string) => boolean;
  update: (variant: ListingVariant) => void;
  remove: () => void;
}
export interface ConfirmRemovalParams extends ListingEditorReports {
  remove: () => void;
}
export interface AdvancedSettingsParams extends ListingEditorReports {
  /** Gets what prepares this page for the end of the whole editor. */
  onDelete?: (leave: () => Promise<void>) => unknown;
}

/** The pages of the listing editor, wherever they stand. */
export type ListingManagementParamList = {
  _editListingDetail: ListingEditorParams;
  _editListingVariants: EditVariantsParams;
  _editListingVariant: EditVariantParams;
  _editListingRemoveVariantConfirm: ConfirmRemovalParams;
  _editListingAdvancedSettings: AdvancedSettingsParams;
  _freeListingNote: undefined;
  _taxSettings: undefined;
};
