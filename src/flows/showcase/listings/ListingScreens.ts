import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { InventoryListingSelectorParams } from './WiredInventoryListingSelector';
import type { ListingListParams } from './WiredListingListAudiencePage';

/** The action sheet's screens for the show's products. */
export const ListingScreens = {
  _listings: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredListingListAudiencePage')),
    { title: ' ' },
  ),
  _catalogs: wrapLazyNavigatorScreen(
    lazy(() => import('./LiveStreamCatalogsPage')),
    { title: 'Catalog' },
  ),
  _inventoryListingSelector: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredInventoryListingSelector')),
    // The title has two lines: the padding keeps it below the sheet's handle.
    { title: 'Inventory\nSelect items to add', headerTitleContainerStyle: { paddingTop: 8 } },
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _listings: ListingListParams | undefined;
    _catalogs: undefined;
    _inventoryListingSelector: InventoryListingSelectorParams;
  }
}
