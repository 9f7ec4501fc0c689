import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { getOrderSource } from '@/domain/order/getOrderSource';
import { OrderSourceAdapter } from '@/domain/order/OrderSourceAdapter';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useCheckTotal } from '@/flows/purchase/fees/useCheckTotal';
import { guestCleared } from '@/flows/purchase/guest/useClearGuestUser';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { eventPropsConverted } from '@/services/analytics/eventPropsConverted';
import { usePersistFn } from '@/services/async/usePersistFn';
import { utmParameters$ } from '@/services/campaigns/utmParameters$';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import type { CreatedOrder } from './CreatedOrder';
import {
  type ApplePayPayment,
  type BuyerName,
  commonRequest,
  productRequest,
  replyLinkSource,
} from './orderRequest';
import { orderTicketOnce } from './orderTicketOnce';
import { type UntrackedOrder, withRequestTrackingID } from './withRequestTrackingID';

export interface PlacedOrder {
  /** Missing for event tickets, and for an order whose response was lost. */
  order: CreatedOrder | undefined;
  /** An earlier attempt had placed the order, but the buyer hadn't seen its result: nothing new was ordered. */
  isFromEarlierTry: boolean;
  /** The result page must call this. Until then, buying the same again returns this order, and charges nothing. */
  onSeen: () => unknown;
}

/** Places the order of a checkout, with the request that the type of the current show needs. */
export const usePlaceOrder = () => {
  const show = useCurrentShow();
  const { lastShippingMode$ } = useShowCaseContext();
  const { orderService, showEventService } = useServiceFactory();
  const profile = useCurrentUserProfile();
  const checkTotal = useCheckTotal();

  return usePersistFn(
    async (
      context: PurchaseContext,
      applePayResult?: ApplePayPayment,
      { buyer = profile }: { buyer?: BuyerName | null } = {},
    ): Promise<PlacedOrder> => {
      // After a long pause a guest is signed out: the next buyer must not pay with the guest's card.
      await guestCleared();
      const utmParameters = utmParameters$.value;
      const common = commonRequest(context, {
        buyer,
        userAgent: getUserAgent(),
        utmParameters,
        applePayResult,
      });
      const product = productRequest(context);
      const orderSource = context.source ?? getOrderSource(show);
      const source = OrderSourceAdapter.toCreateOrderAPISource(orderSource);
      const sendItemId = context.sendItem?.id;
      const create = (order: UntrackedOrder) =>
        withRequestTrackingID(
          order,
          (createOrderDtoV2) => orderService.orderApiControllerCreateOrderV2({ createOrderDtoV2 }),
          () => checkTotal(context),
        );
      const reportConfirm = () =>
        AnalyticEvents.default.catalogPurchaseFlowBuyConfirm(
          { showType: show.type, linkId: undefined },
          { source: eventPropsConverted(orderSource) },
        );

      switch (show.type) {
        case 'liveShow':
        case 'replay': {
          lastShippingMode$.next(context.activeShippingMode);
          const { id: liveStreamId, primary } = show.liveStream;
          const placed = await create({
            ...common,
            ...product,
            source,
            sendItemId,
            liveStreamId,
            sellerId: primary.userId,
          });
          reportConfirm();
          return placed;
        }
        case 'upcomingShow': {
          const { id: upcomingShowId, userId: sellerId } = show.upcomingShow;
          const placed = await create({
            ...common,
            ...product,
            source,
            sendItemId,
            upcomingShowId,
            sellerId,
          });
          reportConfirm();
          return placed;
        }
        case 'seller':
          return create({
            ...common,
            ...product,
            source: replyLinkSource(show, utmParameters) ?? source,
            sellerId: show.seller.id,
          });
        case 'event': {
          const ticket = { eventId: show.event.id, ticketId: context.listing.id };
          const placed = await orderTicketOnce(
            ticket.eventId,
            ticket.ticketId,
            () =>
              showEventService.showEventApiControllerCreateShowTicketOrderV2({
                ...ticket,
                createTicketOrderRequestV2: common,
              }),
            () => checkTotal(context),
          );
          return { order: undefined, ...placed };
        }
        case 'promotion':
          throw new Error(`unable to purchase ${JSON.stringify(show)} `);
      }
    },
  );
};
