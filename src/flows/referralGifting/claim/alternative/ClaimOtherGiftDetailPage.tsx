import { useOnPromise } from '@/components/actions/useOnPromise';
import { GiftDetail } from '@/flows/referralGifting/catalogue/GiftDetail';
import type { ClaimGiftParamList } from '@/flows/referralGifting/claim/claimGiftNavigation';
import { useShowClaimOutcome } from '@/flows/referralGifting/claim/useShowClaimOutcome';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useWiredRequestClaimOtherGift } from './useWiredRequestClaimOtherGift';

export const ClaimOtherGiftDetailPage = ({
  selectedGift,
  ...delivery
}: ClaimGiftParamList['_chooseGiftDetail']) => {
  const requestClaim = useWiredRequestClaimOtherGift();
  const showOutcome = useShowClaimOutcome(delivery);
  const { loading, onPromise: claim } = useOnPromise(async (variantId: string | undefined) => {
    AnalyticEvents.default.referralGiftingClaimGiftFlowAlternativeGiftDetailPageGiftConfirmed();
    const result = await requestClaim({
      sentReferralGiftId: delivery.receivedReferralGift.id,
      alternativeReferralGiftId: selectedGift.id,
      alternativeReferralGiftSellerId: selectedGift.storeId,
      alternativeReferralGiftListingId: selectedGift.listingId,
      alternativeReferralGiftListingVariantId: variantId,
      shippingAddress: delivery.shippingAddress,
    });
    if (result.success) AnalyticEvents.default.referralGiftingClaimGiftFlowClaimGiftSucceed();
    showOutcome(result, selectedGift.listing);
  });
  return (
    <GiftDetail
      gift={selectedGift}
      buttonTitle="Claim this as my gift"
      loading={loading}
      onVariantSelected={() =>
        AnalyticEvents.default.referralGiftingClaimGiftFlowAlternativeGiftDetailPageVariantChanged()
      }
      onConfirm={claim}
    />
  );
};
