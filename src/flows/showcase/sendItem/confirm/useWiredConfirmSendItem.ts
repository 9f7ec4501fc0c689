import { useCurrentShowRef } from '@/appComponents/currentShow/useCurrentShowRef';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { useShowPurchaseFailure } from '@/flows/purchase/result/useShowPurchaseFailure';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface ItemToConfirm {
  listing: Listing;
  variantId: string | undefined;
  receiver: Profile;
  quantity: number;
  /** What the receiver pays for the item. */
  orderSubtotal: number;
  /** True if the receiver pays the shipping. */
  needShippingFee: boolean;
  subTypeInfo?: { type: 'normal' } | { type: 'auction'; auctionId: string };
}

/** Offers the item to its receiver, who can accept or decline it. */
export const useWiredConfirmSendItem = ({
  onSuccessPageViewed,
}: {
  onSuccessPageViewed?: (events: AnalyticEvents) => void;
} = {}) => {
  const showRef = useCurrentShowRef();
  const navigation = useShowCaseActionScreensNavigation();
  const showFailure = useShowPurchaseFailure();
  const { sendItemServiceHelper } = useServiceFactory();
  return usePersistFn(
    async ({
      listing,
      variantId,
      receiver,
      quantity,
      orderSubtotal,
      needShippingFee,
      subTypeInfo = { type: 'normal' },
    }: ItemToConfirm) => {
      if (showRef.type !== 'liveShow') return;
      try {
        await sendItemServiceHelper.createSendItem(showRef.liveStreamId, {
          listingId: listing.id,
          quantity,
          variantId,
          to: receiver.id,
          price: orderSubtotal,
          needShippingFee,
          auctionId: subTypeInfo.type === 'auction' ? subTypeInfo.auctionId : undefined,
        });
      } catch (error) {
        showFailure(error);
        return;
      }
      navigation.push('_purchaseSuccess', {
        type: 'sendItemSuccess',
        sentTo: receiver,
        listing,
        onPageViewed: onSuccessPageViewed,
      });
    },
  );
};
