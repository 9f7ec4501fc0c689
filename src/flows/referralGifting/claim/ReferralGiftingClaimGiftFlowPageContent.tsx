import { CountryStateScreens } from '@/appComponents/addresses/AddressScreens';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { giftDetailOptions } from '@/flows/referralGifting/catalogue/GiftDetail';
import { GiftFlow } from '@/flows/referralGifting/frame/GiftFlow';
import { ClaimGiftFailPage } from './alternative/ClaimGiftFailPage';
import { ClaimOtherGiftDetailPage } from './alternative/ClaimOtherGiftDetailPage';
import { ClaimOtherGiftPage } from './alternative/ClaimOtherGiftPage';
import type { ClaimGiftParamList } from './claimGiftNavigation';
import { ClaimGiftFlowQuitProvider, claimGiftFlowInitialScreenName } from './claimGiftNavigation';
import { CheckPaymentAndRequestClaimGiftPage } from './delivery/CheckPaymentAndRequestClaimGiftPage';
import { CreateShippingAddressPage } from './delivery/CreateShippingAddressPage';
import { SelectShippingAddressPage } from './delivery/SelectShippingAddressPage';
import { StartClaimGiftPage } from './StartClaimGiftPage';
import { ClaimGiftSuccessPage } from './success/ClaimGiftSuccessPage';
import { FollowStoresPage } from './success/FollowStoresPage';

const ClaimGiftFlowScreens = {
  _startClaimGift: wrapNavigatorScreen(StartClaimGiftPage, { title: 'Claim your free gift' }),
  _claimSuccess: wrapNavigatorScreen(ClaimGiftSuccessPage, { title: 'Free Gift On The Way' }),
  _claimFail: wrapNavigatorScreen(ClaimGiftFailPage, { title: 'Choose another option' }),
  _chooseGift: wrapLazyNavigatorScreen(ClaimOtherGiftPage, { title: 'Select Gift' }),
  _chooseGiftDetail: wrapLazyNavigatorScreen(ClaimOtherGiftDetailPage, giftDetailOptions),
  _followStores: wrapLazyNavigatorScreen(FollowStoresPage, { title: 'Select Gift' }),
  _selectAddress: wrapNavigatorScreen(SelectShippingAddressPage, { title: 'Select Shipping Address' }),
  _createAddress: wrapNavigatorScreen(CreateShippingAddressPage, { title: 'Add Shipping Address' }),
  _checkPaymentAndSendClaimRequest: wrapLazyNavigatorScreen(CheckPaymentAndRequestClaimGiftPage, {
    title: ' ',
  }),
  ...CountryStateScreens,
};

/** The flow in which a new user claims the gift that a friend has sent. */
const ReferralGiftingClaimGiftFlowPageContent = (params: ClaimGiftParamList['_startClaimGift']) => (
  <GiftFlow
    QuitProvider={ClaimGiftFlowQuitProvider}
    screens={ClaimGiftFlowScreens}
    initialScreen={claimGiftFlowInitialScreenName}
    initialParams={params}
  />
);
export default ReferralGiftingClaimGiftFlowPageContent;
