import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useLoadAhead } from '@/components/navigation/useLoadAhead';
import type { Listing } from '@/domain/listing/Listing';
import { getOrderSource } from '@/domain/order/getOrderSource';
import type { OrderSource } from '@/domain/order/OrderSource';
import { OrderSourceAdapter } from '@/domain/order/OrderSourceAdapter';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { showInfo } from '@/domain/show/showInfo';
import { type UntrackedOrder, withRequestTrackingID } from '@/flows/purchase/order/withRequestTrackingID';
import { giftFacts, giftFailure } from '@/flows/showcase/gifting/giftFacts';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

interface Gift {
  listing: Listing;
  variantId: string | undefined;
  receiver: Profile;
  quantity: number;
  orderSource?: OrderSource;
}

/** Returns a function that orders a listing for a viewer as a gift, at the host's own cost. */
export const useConfirmNormalSendItemAsGift = () => {
  const show = useCurrentShow();
  const host = useCurrentUserProfile();
  const navigation = useShowCaseActionScreensNavigation();
  const { orderService } = useServiceFactory();
  useLoadAhead(() => import('@/flows/showcase/gifting/sending/SendGiftSuccess'));
  return usePersistFn(async ({ listing, variantId, receiver, quantity, orderSource }: Gift) => {
    const { sourceLiveStream } = showInfo(show);
    if (!sourceLiveStream || !host) return;
    const events = AnalyticEvents.default;
    const gift = {
      ...giftFacts(sourceLiveStream, { listing, quantity, variantId }),
      initiatorType: 'host' as const,
    };
    const source = orderSource ?? getOrderSource(show);
    const order: UntrackedOrder = {
      buyerName: fullDisplayName(host),
      sellerId: host.id,
      liveStreamId: source?.type === 'store' ? undefined : sourceLiveStream.id,
      userAgent: getUserAgent(),
      paymentType: 'credit',
      listingId: listing.id,
      variantId,
      useBonus: false,
      quantity,
      recipientId: receiver.id,
      source: OrderSourceAdapter.toCreateOrderAPISource(source),
    };
    events.giftingOrderConfirmed(gift);
    const { order: placed, ...outcome } = await withRequestTrackingID(order, (createOrderDtoV2) =>
      orderService.orderApiControllerCreateOrderV2({ createOrderDtoV2 }),
    ).catch((error) => {
      events.giftingOrderFailedToPlace({ ...gift, ...giftFailure(error) });
      throw error;
    });
    events.giftingOrderPlaced({ ...gift, orderId: placed?.orderId ?? '' });
    navigation.push('_sendGiftSuccess', { receiver, listing, ...outcome });
  });
};
