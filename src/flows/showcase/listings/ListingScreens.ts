import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { InventoryListingSelectorParams } from './WiredInventoryListingSelector';
import type { ListingListParams } from './WiredListingListAudiencePage';

/** What a show sells, as screens of its action sheet. */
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
    // Two lines, below the sheet's handle.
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
