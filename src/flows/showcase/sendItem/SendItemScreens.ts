import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { SendItem } from '@/domain/sendItem/SendItem';
import type {
  AuctionSendItemParams,
  NormalSendItemParams,
  ReceiveSendItemParams,
  SendItemConfirmationParams,
} from './SendItemParams';

/** The action sheet's screens for items that a host sends to a viewer, both the host's and the viewer's. */
export const SendItemScreens = {
  _sendItemNormal: wrapLazyNavigatorScreen(
    lazy(() => import('./preview/WiredNormalSendItemPreviewPage')),
    { title: 'Select Options' },
  ),
  _sendItemAuction: wrapLazyNavigatorScreen(
    lazy(() => import('./preview/WiredAuctionSendItemPreviewPage')),
    { title: 'Select Options' },
  ),
  _sendItemConfirmation: wrapLazyNavigatorScreen(
    lazy(() => import('./confirm/SendItemConfirmationPage')),
    { title: 'Confirm' },
  ),
  _confirmReceivedSendItem: wrapLazyNavigatorScreen(
    forOneUser(lazy(() => import('./receive/WiredConfirmReceivedSendItemPage'))),
    { title: 'Received Item' },
  ),
  _receiveSendItem: wrapLazyNavigatorScreen(
    forOneUser(lazy(() => import('./receive/ReceiveSendItemPreviewPage'))),
    { title: 'Accept', headerLeft: () => null, gestureEnabled: false },
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _sendItemNormal: NormalSendItemParams;
    _sendItemAuction: AuctionSendItemParams;
    _sendItemConfirmation: SendItemConfirmationParams;
    _confirmReceivedSendItem: { sendItem: SendItem };
    _receiveSendItem: ReceiveSendItemParams;
  }
}
