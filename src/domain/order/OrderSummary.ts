import type { OrderDetail } from '@/api/models/orders';
import type { OrdersDetailWithRefundResponse } from './OrdersDetailWithRefundResponse';

export interface RefundSummary {
  listingDiscountedSubTotal?: number;
  shipmentDiscountedShippingFee?: number;
  salesTaxAmount?: number;
  subtotal?: number;
}

/** What refunds took from the seller's payout, and the fees that came back. */
export interface PayoutAdjustment {
  listingDiscountedSubTotal?: number;
  couponAmount?: number;
  shipmentDiscountedShippingFee?: number;
  salesTaxAmount?: number;
  returnedCommissionFee?: number;
  returnedPaymentProcessingFee?: number;
  totalAdjustment?: number;
}

export interface NetSalesSummary {
  netSales: number;
  originalNetSales: {
    listingDiscountedSubTotal?: number;
    salesTaxAmount?: number;
    shipmentDiscountedShippingFee?: number;
    commissionFee?: number;
    paymentProcessingFee?: number;
    total?: number;
  };
  payoutAdjustment: PayoutAdjustment;
}

/** The amounts for all orders of one parcel, as calculated by the server. */
export interface OrderSummary {
  totalQuantities?: number;
  listingDiscountedSubTotal?: number;
  shippingFee?: number;
  salesTaxAmount?: number;
  couponDiscountAmount?: number;
  totalAmount?: number;
  refundSummary: RefundSummary;
  /** Only for the seller. Missing for legacy orders. */
  netSalesSummary?: NetSalesSummary;
}

type SummaryPrice = OrderDetail['summaryPrice'];

const netSalesOf = ({ subtotal, original, adjustment }: NonNullable<SummaryPrice['revenue']>) => {
  const { gatewayProcessingFee, ...sales } = { ...original };
  const { returnGatewayProcessingFee, ...adjusted } = { ...adjustment };
  return {
    netSales: subtotal,
    originalNetSales: { ...sales, paymentProcessingFee: gatewayProcessingFee },
    payoutAdjustment: { ...adjusted, returnedPaymentProcessingFee: returnGatewayProcessingFee },
  };
};

export const getOrderSummary = ({
  enrichOrders,
  summaryPrice: { customer, refund, revenue, isLegacyOrder },
}: Pick<OrdersDetailWithRefundResponse, 'enrichOrders' | 'summaryPrice'>): OrderSummary => ({
  ...customer,
  totalQuantities: enrichOrders.reduce((sum, { quantity }) => sum + quantity, 0),
  refundSummary: { ...refund },
  netSalesSummary: revenue && !isLegacyOrder ? netSalesOf(revenue) : undefined,
});
