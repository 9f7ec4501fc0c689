import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { giftDetailOptions } from '@/flows/referralGifting/catalogue/GiftDetail';
import { GiftFlow } from '@/flows/referralGifting/frame/GiftFlow';
import { ConfirmSentPage } from './ConfirmSentPage';
import { GiftSentPage } from './GiftSentPage';
import { SelectGiftPage } from './SelectGiftPage';
import { SendGiftDetailPage } from './SendGiftDetailPage';
import { SendGiftToFriendPage } from './SendGiftToFriendPage';
import { SendGiftFlowQuitProvider, sendGiftFlowInitialScreenName } from './sendGiftNavigation';

const SendGiftFlowScreens = {
  _selectGift: wrapLazyNavigatorScreen(SelectGiftPage, { title: 'Select Gift' }),
  _selectGiftDetail: wrapLazyNavigatorScreen(SendGiftDetailPage, giftDetailOptions),
  _sendGift: wrapNavigatorScreen(SendGiftToFriendPage, { title: 'Send the Gift Link' }),
  _confirmSent: wrapNavigatorScreen(ConfirmSentPage, { title: 'Confirm Sending' }),
  _giftSent: wrapNavigatorScreen(GiftSentPage, { title: 'Free Gift Sent' }),
};

/** The flow in which a user chooses a free gift and sends its link to a friend who doesn't use the app yet. */
const ReferralGiftingSendGiftFlowPageContent = () => (
  <GiftFlow
    QuitProvider={SendGiftFlowQuitProvider}
    screens={SendGiftFlowScreens}
    initialScreen={sendGiftFlowInitialScreenName}
  />
);
export default ReferralGiftingSendGiftFlowPageContent;
