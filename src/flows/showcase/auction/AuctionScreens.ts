import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { Listing } from '@/domain/listing/Listing';
import type { ManageAuctionParams } from './manage/ManageAuctionPage';

/** The auction's pages in the show's action sheet. */
export const AuctionScreens = {
  _startAuctionPreview: wrapLazyNavigatorScreen(
    lazy(() => import('./start/StartAuctionPreviewPage')),
    { title: 'Auction' },
  ),
  _auctionBiding: wrapLazyNavigatorScreen(
    lazy(() => import('./biddingPage/AuctionBiddingPage')),
    { title: 'Auction' },
  ),
  _auctionManage: wrapLazyNavigatorScreen(
    lazy(() => import('./manage/ManageAuctionPage')),
    { title: 'Auction' },
  ),
  _auctionList: wrapLazyNavigatorScreen(
    lazy(() => import('./manage/WiredAuctionList')),
    { title: 'Auctions' },
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _startAuctionPreview: { listing: Listing };
    _auctionBiding: undefined;
    _auctionManage: ManageAuctionParams;
    _auctionList: undefined;
  }
}
