import { useRef } from 'react';
import type { Address } from '@/domain/address/Address';
import { useWiredRequestClaimGift } from '@/flows/referralGifting/claim/useWiredRequestClaimGift';
import { usePersistFn } from '@/services/async/usePersistFn';
import { DisplayableError } from '@/services/errors/DisplayableError';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

interface ClaimOtherGiftRequest {
  sentReferralGiftId: string;
  alternativeReferralGiftId: string;
  alternativeReferralGiftSellerId: string;
  alternativeReferralGiftListingId: string;
  alternativeReferralGiftListingVariantId?: string;
  shippingAddress: Address;
}

/** Exchanges the received gift for another one of the catalogue, and claims that. */
export const useWiredRequestClaimOtherGift = () => {
  const { userService } = useServiceFactory();
  const requestClaim = useWiredRequestClaimGift();
  const exchangedFor = useRef<string>(undefined);
  return usePersistFn(async ({ sentReferralGiftId, shippingAddress, ...other }: ClaimOtherGiftRequest) => {
    const receiverId = currentUserId();
    if (!receiverId) throw new DisplayableError('Please sign in first');
    const variantId = other.alternativeReferralGiftListingVariantId;
    const choice = `${other.alternativeReferralGiftId}/${variantId}`;
    // After a lost response the gift may already be claimed, and a claimed gift can't be exchanged any more.
    if (exchangedFor.current !== choice)
      await userService.userApiControllerModifyReceivedGiftListing({
        receiverId,
        sentReferralGiftId,
        modifyReceivedGiftListingRequest: { referralGiftId: other.alternativeReferralGiftId, variantId },
      });
    exchangedFor.current = choice;
    return requestClaim({
      sentReferralGiftId,
      sentReferralGiftSellerId: other.alternativeReferralGiftSellerId,
      sentReferralGiftListingId: other.alternativeReferralGiftListingId,
      sentReferralGiftListingVariantId: variantId,
      shippingAddress,
    });
  });
};
