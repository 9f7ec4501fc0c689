import type { Documents } from '@backend/market';
import { OrderGroupCancelStatus, RefundStatus } from '@/api/enums/orderStatuses';
import type { OrderDetail } from '@/api/models/orders';
import { getSingleOrderRefundQuantity } from '@/domain/order/orderRefunds';
import { cents } from './cents';
import { getOrder, listGroup, listOrders, listRefunds, type StoredOrder } from './storedOrders';

const COMMISSION = 0.08;
const PROCESSING_RATE = 0.029;
const PROCESSING_FLAT = 0.3;

const sumOf = <Item>(items: Item[], amountOf: (item: Item) => number | undefined) =>
  cents(items.reduce((sum, item) => sum + (amountOf(item) ?? 0), 0));

/** The amounts of one order as it was placed. The marketplace pays for coupons: the seller gets the full price. */
export const amountsOf = (order: StoredOrder) => {
  const { total = 0, shippingFee = 0, orderChargeDistribution: charge } = order;
  const items = charge?.listingDiscountedSubTotal ?? 0;
  return {
    total,
    items,
    tax: charge?.salesTaxAmount ?? 0,
    shipping: shippingFee,
    itemCoupon: order.couponDiscountProductAmount ?? 0,
    shippingCoupon: order.couponDiscountShippingFeeAmount ?? 0,
    /** The seller gets the shipping fee only if they pay the carrier themselves. */
    sellerShipping: order.shippingMethod === 'sellerProvide' ? shippingFee : 0,
    commission: cents(items * COMMISSION),
    processing: total > 0 ? cents(total * PROCESSING_RATE + PROCESSING_FLAT) : 0,
  };
};

/** What the buyer has paid for these orders and got back, and what is left for the seller. */
export const summarizePrices = (documents: Documents, orders: StoredOrder[]) => {
  const amounts = orders.map(amountsOf);
  const refunds = orders.flatMap(({ id }) => listRefunds(documents, id));
  const charged = (name: keyof (typeof amounts)[number]) => sumOf(amounts, (one) => one[name]);
  const deducted = (name: keyof (typeof refunds)[number]['sellerAmountDistribution']) =>
    sumOf(refunds, ({ sellerAmountDistribution }) => sellerAmountDistribution[name]);
  const refund = {
    listingDiscountedSubTotal: sumOf(refunds, ({ detail }) => detail.listingDiscountedSubTotal),
    shipmentDiscountedShippingFee: sumOf(refunds, ({ detail }) => detail.shipmentDiscountedShippingFee),
    salesTaxAmount: sumOf(refunds, ({ detail }) => detail.salesTaxAmount),
    subtotal: sumOf(refunds, ({ detail }) => detail.subtotal),
  };
  const earned = sumOf(
    amounts,
    ({ items, tax, sellerShipping, commission, processing }) =>
      items + tax + sellerShipping - commission - processing,
  );
  const totalAdjustment = deducted('deductSellerGotWithdrawableAmount');
  return {
    customer: {
      listingDiscountedSubTotal: charged('items'),
      shippingFee: charged('shipping'),
      salesTaxAmount: charged('tax'),
      couponDiscountAmount: cents(charged('itemCoupon') + charged('shippingCoupon')),
      totalAmount: cents(charged('total') - refund.subtotal),
    },
    refund,
    revenue: {
      subtotal: cents(earned - totalAdjustment),
      original: {
        listingDiscountedSubTotal: charged('items'),
        salesTaxAmount: charged('tax'),
        shipmentDiscountedShippingFee: charged('sellerShipping'),
        commissionFee: charged('commission'),
        gatewayProcessingFee: charged('processing'),
        total: earned,
      },
      adjustment: {
        listingDiscountedSubTotal: refund.listingDiscountedSubTotal,
        couponAmount: deducted('deductItemCouponAmount'),
        shipmentDiscountedShippingFee: deducted('deductShippingFee'),
        salesTaxAmount: refund.salesTaxAmount,
        returnedCommissionFee: deducted('returnCommissionFee'),
        returnGatewayProcessingFee: deducted('returnGatewayProcessingFee'),
        totalAdjustment,
      },
    },
  } satisfies OrderDetail['summaryPrice'];
};

/** What the seller earns with these orders, after fees and refunds. */
export const netSalesOf = (documents: Documents, orders: StoredOrder[]) =>
  summarizePrices(documents, orders).revenue.subtotal;

export const revenueOf = (documents: Documents, sellerId: string) =>
  netSalesOf(documents, listOrders(documents, { where: [['sellerId', '==', sellerId]] }));

/** Updates the totals of this order's parcel, which are stored in the parcel's first order (its master). */
export const addUpGroup = (documents: Documents, orderId: string) => {
  const order = getOrder(documents, orderId);
  if (!order) return;
  const group = listGroup(documents, order);
  const refunds = group.flatMap(({ id }) => listRefunds(documents, id));
  const units = sumOf(group, ({ quantity }) => quantity);
  const { refundedQuantity, cancelledQuantity } = getSingleOrderRefundQuantity(refunds);
  const { FullyCanceled, PartialCanceled } = OrderGroupCancelStatus;
  const { FullyRefunded, PartiallyRefunded } = RefundStatus;
  documents.update(`orders/${order.masterOrderId ?? order.id}`, {
    totalQuantitiesIncludeSlaveOrders: units,
    totalPriceIncludeSlaveOrders: sumOf(group, ({ total }) => total),
    totalRefundIncludeSlaveOrders: sumOf(refunds, ({ detail }) => detail.subtotal),
    ...(cancelledQuantity > 0 && {
      orderGroupCancelStatus: cancelledQuantity < units ? PartialCanceled : FullyCanceled,
    }),
    ...(refundedQuantity > 0 && {
      orderGroupRefundStatus: refundedQuantity < units ? PartiallyRefunded : FullyRefunded,
    }),
  });
};
