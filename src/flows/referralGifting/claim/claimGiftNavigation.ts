import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { Address } from '@/domain/address/Address';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import type { ReferralGift, SentReferralGift } from '@/domain/referral/referralGifts';
import { createFlowQuitProvider } from '@/flows/referralGifting/frame/createFlowQuitProvider';

interface Received {
  receivedReferralGift: SentReferralGift;
}
export interface Delivery extends Received {
  shippingAddress: Address;
}

export type ClaimGiftParamList = {
  _startClaimGift: Received;
  _selectAddress: Received;
  _createAddress: Received;
  _checkPaymentAndSendClaimRequest: Delivery;
  _claimSuccess: { referrer: Profile; giftListing: Listing };
  _claimFail: Delivery;
  _chooseGift: Delivery;
  _chooseGiftDetail: Delivery & { selectedGift: ReferralGift };
  _followStores: { referrer: Profile };
};

export const claimGiftFlowInitialScreenName = '_startClaimGift';

export const useClaimGiftFlowNavigation = () => useNavigation<StackNavigationProp<ClaimGiftParamList>>();

export const {
  FlowQuitProvider: ClaimGiftFlowQuitProvider,
  useFlowQuit: useClaimGiftFlowQuit,
  useOnFlowQuit: useOnClaimGiftFlowQuit,
} = createFlowQuitProvider('ClaimGiftFlow');
