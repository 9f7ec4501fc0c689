import type { OrderRefundRecord, RefundItem } from '@/api/models/orders';
import { ProcessingFeePayer } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import type { PayoutAdjustment } from '@/domain/order/OrderSummary';
import { timestampFromDate } from '@/services/converters/timestampFromDate';

export const dateOfRefund = ({ createdAt }: RefundItem) => timestampFromDate(createdAt)?.toDate();

const getPayoutAdjustment = ({ detail, sellerAmountDistribution: seller }: RefundItem): PayoutAdjustment => ({
  listingDiscountedSubTotal: detail.listingDiscountedSubTotal ?? 0,
  // What the seller gives back for shipping is not always what the customer gets.
  shipmentDiscountedShippingFee: seller.deductShippingFee ?? 0,
  salesTaxAmount: detail.salesTaxAmount ?? 0,
  couponAmount: seller.deductItemCouponAmount,
  returnedCommissionFee: seller.returnCommissionFee,
  returnedPaymentProcessingFee: seller.returnGatewayProcessingFee,
  totalAdjustment: seller.deductSellerGotWithdrawableAmount,
});

export const getRefundRecordForRefundDetailPage = (
  order: Order,
  { refund, currentQuantity }: OrderRefundRecord,
) => {
  const { detail, listingSnapshot: listing } = refund;
  const subtotal = detail.listingDiscountedSubTotal ?? 0;
  const quantity = currentQuantity ?? 0;
  return {
    id: refund.id,
    refundListings:
      quantity > 0 ? [{ listing, variantId: refund.variantId ?? undefined, subtotal, quantity }] : [],
    reason: refund.reason ?? '',
    restockItems: refund.shouldRestock ?? false,
    issuingParty:
      detail.processingFeePayer === ProcessingFeePayer.Kestrix
        ? ({ type: 'kestrix' } as const)
        : ({ type: 'seller', sellerProfile: order.seller } as const),
    customerRefund: {
      listingDiscountedSubTotal: subtotal,
      shipmentDiscountedShippingFee: detail.shipmentDiscountedShippingFee ?? 0,
      salesTaxAmount: detail.salesTaxAmount ?? 0,
      totalRefund: detail.subtotal,
    },
    payoutAdjustment: getPayoutAdjustment(refund),
    createdAt: dateOfRefund(refund),
  };
};

/** One refund or cancellation, as its page shows it. */
export type RefundDetailRecord = ReturnType<typeof getRefundRecordForRefundDetailPage>;
