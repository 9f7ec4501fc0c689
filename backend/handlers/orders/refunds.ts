import type { Documents } from '@backend/market';
import {
  OrderGroupStatus,
  OrderPickupStatus,
  OrderStatus,
  ProcessingFeePayer,
  RefundType,
} from '@/domain/enums/orders';
import { getSingleOrderRefundQuantity } from '@/domain/order/orderRefunds';
import { Timestamp } from '@/wire/values';
import { cents } from './cents';
import { addUpGroup, amountsOf } from './orderSums';
import type { PartnerBox } from './ordersParcels';
import { getOrder, listRefunds, type StoredOrder, type StoredRefund } from './storedOrders';

interface Circumstances {
  reason: string;
  processingFeePayer: ProcessingFeePayer;
  /** Only recorded: the caller has to return the items to the stock. */
  shouldRestock?: boolean;
  createdAt?: Timestamp;
}
interface Extent {
  types: RefundType[];
  /** Capped at the units that aren't refunded yet. */
  units: number;
  withShipping: boolean;
}

const priceRefund = (order: StoredOrder, earlier: StoredRefund[], refund: Extent & Circumstances) => {
  const { quantity = 1 } = order;
  const { refundedQuantity, cancelledQuantity } = getSingleOrderRefundQuantity(earlier);
  const gone = refundedQuantity + cancelledQuantity;
  const units = Math.min(refund.units, quantity - gone);
  // Rounded so that the shares of all units add up to the amount.
  const share = (amount: number) =>
    cents(cents((amount * (gone + units)) / quantity) - cents((amount * gone) / quantity));
  const withShipping =
    refund.withShipping && !earlier.some(({ detail }) => detail.shipmentDiscountedShippingFee);
  const { processingFeePayer } = refund;
  const paid = amountsOf(order);

  const coupon = share(paid.itemCoupon);
  const items = cents(share(paid.items) - coupon);
  const tax = share(paid.tax);
  const shipping = withShipping ? cents(paid.shipping - paid.shippingCoupon) : 0;
  const sellerShipping = withShipping ? paid.sellerShipping : 0;
  const commission = share(paid.commission);
  const processing = processingFeePayer === ProcessingFeePayer.Kestrix ? share(paid.processing) : 0;
  return {
    detail: {
      listingQuantity: units,
      listingDiscountedSubTotal: items,
      salesTaxAmount: tax,
      shipmentDiscountedShippingFee: shipping,
      subtotal: cents(items + tax + shipping),
      processingFeePayer,
    },
    sellerAmountDistribution: {
      deductShippingFee: sellerShipping,
      deductItemCouponAmount: coupon,
      returnCommissionFee: commission,
      returnGatewayProcessingFee: processing,
      deductSellerGotWithdrawableAmount: cents(
        items + coupon + tax + sellerShipping - commission - processing,
      ),
    },
  };
};

/** Pays back units of an order, its shipping or both. Nothing is paid back twice. */
export const refundOrder = (documents: Documents, orderId: string, refund: Extent & Circumstances) => {
  const order = getOrder(documents, orderId);
  if (!order) return;
  const amounts = priceRefund(order, listRefunds(documents, orderId), refund);
  if (!amounts.detail.listingQuantity && !amounts.detail.subtotal) return;
  const { types, reason, shouldRestock = false, createdAt = Timestamp.now() } = refund;
  const { listingSnapshot, variantId } = order;
  documents.add(`orders/${orderId}/refunds`, {
    ...amounts,
    types,
    reason,
    shouldRestock,
    listingSnapshot,
    variantId,
    createdAt,
  });
  addUpGroup(documents, orderId);
};

/** Cancels an order that shares its parcel with no other, and refunds all that is left of it. */
export const cancelOrder = (documents: Documents, orderId: string, circumstances: Circumstances) => {
  documents.update(`orders/${orderId}`, {
    status: OrderStatus.Canceled,
    orderGroupStatus: OrderGroupStatus.Canceled,
    ...(getOrder(documents, orderId)?.pickupStatus && { pickupStatus: OrderPickupStatus.Canceled }),
    // A cancelled order needs no label.
    shippingLabelStatus: {},
  });
  const everything = { types: [RefundType.CANCEL], units: Number.POSITIVE_INFINITY, withShipping: true };
  refundOrder(documents, orderId, { ...circumstances, ...everything });
};

/** As the checkout promises: once a partner's box ships free, its earlier orders get their shipping back. */
export const refundBoxShipping = (documents: Documents, box: PartnerBox | undefined) => {
  if (!box?.amounts.qualifiedFreeShipping) return;
  for (const orderId of box.packedOrderIds)
    refundOrder(documents, orderId, {
      types: [RefundType.SHIPPING_FEE],
      units: 0,
      withShipping: true,
      reason: 'The orders from this brand partner have reached free shipping.',
      processingFeePayer: ProcessingFeePayer.Kestrix,
    });
};
