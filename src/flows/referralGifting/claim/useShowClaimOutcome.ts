import { useCleanStackAndPush } from '@/components/navigation/useCleanStackAndPush';
import type { Listing } from '@/domain/listing/Listing';
import { referrerOf } from '@/domain/referral/referralGifts';
import type { ClaimGiftParamList, Delivery } from './claimGiftNavigation';
import { useClaimGiftFlowNavigation } from './claimGiftNavigation';
import type { ClaimGiftResult } from './useWiredRequestClaimGift';

/** Replaces all pages of the flow with the result's page: Back must not lead into the claim again. */
export const useShowClaimOutcome = ({ receivedReferralGift, shippingAddress }: Delivery) => {
  const navigation = useClaimGiftFlowNavigation();
  const cleanStackAndPush = useCleanStackAndPush();
  const showOnly = <Name extends keyof ClaimGiftParamList>(name: Name, params: ClaimGiftParamList[Name]) =>
    cleanStackAndPush(navigation, name, params);
  return ({ success }: ClaimGiftResult, giftListing: Listing) =>
    success
      ? showOnly('_claimSuccess', { referrer: referrerOf(receivedReferralGift), giftListing })
      : showOnly('_claimFail', { receivedReferralGift, shippingAddress });
};
