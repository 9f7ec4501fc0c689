import { priceFormatter } from '@/domain/listing/priceFormatter';
import { formatDeduction } from '@/domain/order/formatDeduction';
import type { NetSalesSummary, OrderSummary, RefundSummary } from '@/domain/order/OrderSummary';
import { ListViewListItemInsideDivider } from '@/flows/orders/listView/ListView';
import {
  Breakdown,
  ListViewSubList,
  ListViewSubListCollapsibleItem,
  ListViewSubListItem,
  ListViewSubListNestableItem,
} from '@/flows/orders/listView/ListViewSubList';

const { format } = priceFormatter;

const RefundSummarySubList = ({ refundSummary: refund }: { refundSummary: RefundSummary }) => (
  <Breakdown
    rows={{
      'Item Refund': format(refund.listingDiscountedSubTotal),
      'Sales Tax Refund': format(refund.salesTaxAmount),
      'Shipping Fee Refund': format(refund.shipmentDiscountedShippingFee),
    }}
  />
);

const NetSalesSummarySubList = ({ netSalesSummary }: { netSalesSummary: NetSalesSummary }) => {
  const { originalNetSales: original, payoutAdjustment: adjustment } = netSalesSummary;
  return (
    <>
      <ListViewSubListNestableItem title="Original Net Sales" detail={format(original.total)}>
        <Breakdown
          rows={{
            'Item Subtotal': format(original.listingDiscountedSubTotal),
            'Sales Tax': format(original.salesTaxAmount),
            'Shipping Fee': format(original.shipmentDiscountedShippingFee),
            'Commission Fee': formatDeduction(original.commissionFee),
            'Payment Processing Fee': formatDeduction(original.paymentProcessingFee),
          }}
        />
      </ListViewSubListNestableItem>
      <ListViewSubListNestableItem
        title="Payout Adjustment"
        detail={formatDeduction(adjustment.totalAdjustment)}
      >
        <Breakdown
          rows={{
            'Item Refund': formatDeduction(adjustment.listingDiscountedSubTotal),
            'Coupon Refund': formatDeduction(adjustment.couponAmount),
            'Sales Tax Refund': formatDeduction(adjustment.salesTaxAmount),
            'Shipping Fee Refund': formatDeduction(adjustment.shipmentDiscountedShippingFee),
            'Commission Fee Reimbursement': format(adjustment.returnedCommissionFee),
            'Payment Processing Reimbursement': format(adjustment.returnedPaymentProcessingFee),
          }}
        />
      </ListViewSubListNestableItem>
    </>
  );
};

/** What the buyer paid and was refunded; for the seller also the net sales. */
export const PriceSummary = ({ summary }: { summary: OrderSummary }) => {
  const { couponDiscountAmount = 0, refundSummary, netSalesSummary } = summary;
  return (
    <ListViewSubList>
      <ListViewSubListItem title="Item Subtotal" detail={format(summary.listingDiscountedSubTotal)} />
      <ListViewSubListItem title="Sales Tax" detail={format(summary.salesTaxAmount)} />
      <ListViewSubListItem title="Shipping Fee" detail={format(summary.shippingFee)} />
      {couponDiscountAmount > 0 && (
        <ListViewSubListItem title="Coupon Discount" detail={formatDeduction(couponDiscountAmount)} />
      )}
      <ListViewSubListCollapsibleItem title="Refund" detail={format(refundSummary.subtotal)}>
        <RefundSummarySubList refundSummary={refundSummary} />
      </ListViewSubListCollapsibleItem>
      <ListViewSubListItem
        weight="strong"
        title="Order Total (Adjusted)"
        detail={format(summary.totalAmount)}
      />
      {netSalesSummary && (
        <>
          <ListViewListItemInsideDivider />
          <ListViewSubListCollapsibleItem
            hideIndentation
            weight="strong"
            title="Net Sales (Adjusted)"
            detail={format(netSalesSummary.netSales)}
          >
            <NetSalesSummarySubList netSalesSummary={netSalesSummary} />
          </ListViewSubListCollapsibleItem>
        </>
      )}
    </ListViewSubList>
  );
};
