import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** The auction's pages in the show's action sheet. */
export const AuctionScreens = {
  _startAuctionPreview: wrapLazyNavigatorScreen(
    lazy(() => import('./start/StartAuctionPreviewPage')),
    { title: 'Auction' },
  ),
};
