import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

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
