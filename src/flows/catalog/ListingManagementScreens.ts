import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { ListingManagementParamList } from './ListingManagementParamList';
import { TaxSettingsPage } from './taxCodes/TaxSettingsPage';

/** The pages of the listing editor. Every stack that opens the editor must include all of them. */
export const ListingManagementScreens = {
  _editListingDetail: wrapLazyNavigatorScreen(
    lazy(() => import('./detail/EditListingDetailPage')),
    { headerShown: false },
  ),
  _editListingVariants: wrapLazyNavigatorScreen(
    lazy(() => import('./variants/EditVariantsPage')),
    { title: 'Variants' },
  ),
  _editListingVariant: wrapLazyNavigatorScreen(
    lazy(() => import('./variants/EditVariantPage')),
    { title: 'Variants' },
  ),
  _editListingRemoveVariantConfirm: wrapLazyNavigatorScreen(
    lazy(() => import('./variants/ConfirmPage')),
    { title: 'Variants' },
  ),
  _editListingAdvancedSettings: wrapLazyNavigatorScreen(
    lazy(() => import('./advancedSettings/EditListingAdvancedSettingsPage')),
    { title: 'Advanced Settings' },
  ),
  _freeListingNote: wrapLazyNavigatorScreen(
    lazy(() => import('./free/FreeListingNotePage')),
    { title: 'Free Items' },
  ),
  _taxSettings: TaxSettingsPage,
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams extends ListingManagementParamList {}
}
