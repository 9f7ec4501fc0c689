import { ErrorReasons } from '@/api';
import type { Address } from '@/domain/address/Address';
import { OrderSourceAdapter } from '@/domain/order/OrderSourceAdapter';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { UntrackedOrder } from '@/flows/purchase/order/withRequestTrackingID';
import { withRequestTrackingID } from '@/flows/purchase/order/withRequestTrackingID';
import { usePersistFn } from '@/services/async/usePersistFn';
import { DisplayableError } from '@/services/errors/DisplayableError';
import { findErrorInfo } from '@/services/errors/findErrorInfo';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

export interface ClaimGiftRequest {
  sentReferralGiftId: string;
  sentReferralGiftSellerId: string;
  sentReferralGiftListingId: string;
  sentReferralGiftListingVariantId?: string;
  shippingAddress: Address;
}
export type ClaimGiftResult = { success: true } | { success: false; reason: 'runOut' };

/** Errors that concern only this gift: the user can still choose another one. */
const runOutReasons = [
  ErrorReasons.REFERRAL_GIFT_NOT_ACTIVE,
  ErrorReasons.REFERRAL_GIFT_NOT_EXIST,
  ErrorReasons.INVENTORY_SOLD_OUT,
  ErrorReasons.PUBLIC_LISTING_NOT_EXIST,
  ErrorReasons.SELLER_BLOCKED,
];

/**
 * Returns a function that places the free order for a gift. The result has the reason "runOut" if only this gift is no
 * longer available; all other errors are thrown.
 */
export const useWiredRequestClaimGift = () => {
  const { orderService } = useServiceFactory();
  const profile = useCurrentUserProfile();
  return usePersistFn(
    async ({ sentReferralGiftId, shippingAddress, ...gift }: ClaimGiftRequest): Promise<ClaimGiftResult> => {
      if (!profile) throw new DisplayableError('Please sign in first');
      const order: UntrackedOrder = {
        sentReferralGiftId,
        listingId: gift.sentReferralGiftListingId,
        variantId: gift.sentReferralGiftListingVariantId,
        buyerName: fullDisplayName(profile),
        sellerId: gift.sentReferralGiftSellerId,
        userAgent: getUserAgent(),
        paymentType: 'empty',
        quantity: 1,
        shippingAddress,
        source: OrderSourceAdapter.toCreateOrderAPISource({
          type: 'referralGift',
          referralGiftId: sentReferralGiftId,
        }),
      };
      try {
        // `onSeen` isn't called: a gift can be claimed only once, so a repeated request should return the same order.
        await withRequestTrackingID(order, (createOrderDtoV2) =>
          orderService.orderApiControllerCreateOrderV2({ createOrderDtoV2 }),
        );
        return { success: true };
      } catch (failure) {
        if (runOutReasons.some((reason) => findErrorInfo(failure, reason)))
          return { success: false, reason: 'runOut' };
        throw failure;
      }
    },
  );
};
