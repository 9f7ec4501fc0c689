import { useCallback } from 'react';
import type { PreviewedCoupon } from '@/api/models/orders';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { roundTo } from '@/domain/basics/roundTo';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { ShippingMode } from '@/domain/enums/shows';
import { getOrderSource } from '@/domain/order/getOrderSource';
import { OrderSourceAdapter } from '@/domain/order/OrderSourceAdapter';
import { showInfo } from '@/domain/show/showInfo';
import type { OrderFees, PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { couponItemToUniversalCoupon } from '@/services/converters/coupons';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getOpenBoxInfo } from './getOpenBoxInfo';

/** The parts of a checkout that the server returns. */
export type OrderInfo = Pick<PurchaseContext, 'fees' | 'coupons' | 'usableCoupons' | 'openBoxInfo'>;

const heldCoupons = (coupons: PreviewedCoupon[]) =>
  coupons.flatMap(({ redeemedCouponId: id, couponId, coupon: item }): UniversalRedeemedCoupon[] => {
    const coupon = couponItemToUniversalCoupon(item);
    return id && coupon ? [{ id, couponId, coupon }] : [];
  });

/** Adds the subtotal, computed from the server's other amounts: the price in the checkout may be outdated. */
const withSubtotal = (fees: Omit<OrderFees, 'subtotal'>): OrderFees => {
  const discount = fees.couponDiscountProductAmount + fees.couponDiscountShippingFeeAmount;
  return { ...fees, subtotal: roundTo(fees.total - fees.salesTaxAmount - fees.shippingFee + discount) };
};

/** Returns a function that fetches the fees of a checkout. */
export const useWiredRefetchOrderInfo = () => {
  const show = useCurrentShow();
  const { orderService, showEventService } = useServiceFactory();
  return useCallback(
    async (context: PurchaseContext): Promise<OrderInfo> => {
      const { listing, variantId, quantity, giftReceiver, pickupAddress, shippingAddress } = context;
      if (show.type === 'event') {
        const fees = await showEventService.showEventApiControllerPreviewShowTicketOrder({
          eventId: show.event.id,
          ticketId: listing.id,
          previewTicketOrderRequest: { shippingAddress },
        });
        const { total, salesTaxAmount, shippingFee } = fees;
        return {
          fees: withSubtotal({
            shippingFee,
            couponDiscountProductAmount: 0,
            couponDiscountShippingFeeAmount: 0,
            salesTaxAmount,
            total,
          }),
          coupons: [],
          usableCoupons: [],
        };
      }
      const isPickup = context.activeShippingMode === ShippingMode.Pickup;
      const ownAddress = isPickup ? pickupAddress : shippingAddress;
      const preview = await orderService.orderApiControllerPreviewOrder({
        previewOrderDto: {
          shippingAddress: giftReceiver ? undefined : ownAddress,
          quantity: Math.max(1, quantity),
          sellerId: showInfo(show).seller?.id ?? '',
          listingId: listing.id,
          variantId,
          redeemedCouponIds: context.coupons.map(({ id }) => id),
          sendItemId: context.sendItem?.id,
          shippingMethod: isPickup ? 'pickup' : undefined,
          pickupAddress,
          recipientId: giftReceiver?.id,
          source: OrderSourceAdapter.toCreateOrderAPISource(context.source ?? getOrderSource(show)),
          liveStreamId: show.type === 'liveShow' ? show.liveStream.id : undefined,
          upcomingShowId: show.type === 'upcomingShow' ? show.upcomingShow.id : undefined,
        },
      });
      const availableCoupons = preview.availableCoupons ?? [];
      return {
        fees: withSubtotal({
          shippingFee: preview.shippingFee,
          couponDiscountProductAmount: preview.couponDiscountProductAmount,
          couponDiscountShippingFeeAmount: preview.couponDiscountShippingFeeAmount,
          salesTaxAmount: preview.salesTaxAmount,
          total: preview.total,
        }),
        coupons: heldCoupons(availableCoupons.filter(({ selectStatus }) => selectStatus === 'selected')),
        usableCoupons: heldCoupons(
          availableCoupons.filter(({ selectStatus }) => selectStatus !== 'unselectable'),
        ),
        openBoxInfo: getOpenBoxInfo(preview),
      };
    },
    [show, orderService, showEventService],
  );
};
