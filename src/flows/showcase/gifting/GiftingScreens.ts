import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** Gifts from viewer to viewer, on both sides, as screens of the show's action sheet. */
export const GiftingScreens = {
  _listingsSendGift: wrapLazyNavigatorScreen(
    lazy(() => import('./sending/WiredListingListSendGiftPage')),
    { title: ' ' },
  ),
  _receiverShippingAddressRequired: wrapLazyNavigatorScreen(
    lazy(() => import('./sending/ReceiverShippingAddressRequired')),
    { title: 'Details missing' },
  ),
  _sendGiftConfirmation: wrapLazyNavigatorScreen(
    lazy(() => import('./sending/WiredSendGiftConfirmation')),
    { title: 'Send Gift' },
  ),
  _sendGiftSuccess: wrapLazyNavigatorScreen(
    lazy(() => import('./sending/SendGiftSuccess')),
    { title: 'Send Gift' },
  ),
  _addShippingAddressReminder: wrapLazyNavigatorScreen(
    lazy(() => import('./reminders/AddShippingAddressReminder')),
    { title: 'Need your address' },
  ),
  _receivedGift: wrapLazyNavigatorScreen(
    lazy(() => import('./reminders/ReceivedGiftReminder')),
    { title: 'Congratulations!', headerLeft: () => null, gestureEnabled: false },
  ),
};
