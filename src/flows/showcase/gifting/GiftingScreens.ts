import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { Profile } from '@/domain/profile/Profile';
import type { SendGiftConfirmationParams } from '@/flows/purchase/confirm/SendGiftConfirmationParams';
import type { GiftReminder } from './GiftReminder';
import type { SendGiftSuccessParams } from './sending/SendGiftSuccess';

/** The action sheet's screens for gifts between viewers, both the giver's and the receiver's. */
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

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _listingsSendGift: { giftReceiver: Profile };
    _receiverShippingAddressRequired: { receiver: Profile };
    _sendGiftConfirmation: SendGiftConfirmationParams;
    _sendGiftSuccess: SendGiftSuccessParams;
    _addShippingAddressReminder: { reminderId: string };
    _receivedGift: { reminder: GiftReminder };
  }
}
