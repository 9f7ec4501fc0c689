import { format as formatDate } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';
import { showThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { plural } from '@/domain/basics/plural';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { formatDeduction } from '@/domain/order/formatDeduction';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import {
  ListViewColumnItem,
  ListViewContainer,
  ListViewList,
  ListViewListFieldItem,
  ListViewListItemInsideDivider,
  ListViewPlainItem,
  ListViewText,
  ListViewTitle,
} from '@/flows/orders/listView/ListView';
import {
  Breakdown,
  ListViewSubList,
  ListViewSubListCollapsibleItem,
  ListViewSubListNestableItem,
} from '@/flows/orders/listView/ListViewSubList';
import type { RefundDetailRecord } from './RefundDetailRecord';

const { format } = priceFormatter;

const ListingItem = ({
  listing,
  variantId,
  subtotal,
  quantity,
}: RefundDetailRecord['refundListings'][number]) => {
  const { rpx } = useResponsiveContext();
  const variant = listing.variants?.find(({ id }) => id === variantId);
  return (
    <ListViewPlainItem style={{ gap: rpx(8), paddingVertical: rpx(12) }}>
      <KesImage
        uri={listing.defaultImage}
        resizeTo={showThumbnail}
        resizeMode="cover"
        style={{ width: rpx(50), height: rpx(50), borderRadius: rpx(4), overflow: 'hidden' }}
      />
      <View style={styles.names}>
        <ListViewText>{listing.name}</ListViewText>
        {variant && (
          <ListViewText size={rpx(10)} color={Colors.DisabledSolid}>
            {variant.name}
          </ListViewText>
        )}
      </View>
      <View style={styles.amounts}>
        <ListViewText
          color={Colors.DisabledSolid}
        >{`${format(subtotal / quantity)} x ${quantity}`}</ListViewText>
        <ListViewText>{`Item Refund ${format(subtotal)}`}</ListViewText>
      </View>
    </ListViewPlainItem>
  );
};

const CustomerRefundSubList = ({ customerRefund: refund }: Pick<RefundDetailRecord, 'customerRefund'>) => (
  <ListViewSubListNestableItem weight="strong" title="Customer Refund" detail={format(refund.totalRefund)}>
    <Breakdown
      rows={{
        'Item Refund Total': format(refund.listingDiscountedSubTotal),
        'Sales Tax Refund': format(refund.salesTaxAmount),
        'Shipping Fee Refund': format(refund.shipmentDiscountedShippingFee),
      }}
    />
  </ListViewSubListNestableItem>
);

const PayoutAdjustmentSubList = ({
  payoutAdjustment: payout,
}: Pick<RefundDetailRecord, 'payoutAdjustment'>) => (
  <ListViewSubListCollapsibleItem
    weight="strong"
    title="Payout Adjustment"
    detail={formatDeduction(payout.totalAdjustment)}
  >
    <Breakdown
      rows={{
        'Item Refund': formatDeduction(payout.listingDiscountedSubTotal),
        'Coupon Refund': formatDeduction(payout.couponAmount),
        'Sales Tax Refund': formatDeduction(payout.salesTaxAmount),
        'Shipping Fee Refund': formatDeduction(payout.shipmentDiscountedShippingFee),
        'Commission Fee Reimbursement': format(payout.returnedCommissionFee),
        'Processing Fee Reimbursement': format(payout.returnedPaymentProcessingFee),
      }}
    />
  </ListViewSubListCollapsibleItem>
);

/** The details of a refund: who issued it, what was refunded and why, and how it changed the seller's payout. */
export const RefundDetailPageContent = ({ refund }: { refund: RefundDetailRecord }) => {
  const { createdAt, issuingParty, refundListings, customerRefund, payoutAdjustment } = refund;
  const fields = {
    'Refund ID': refund.id,
    'Date & Time': createdAt && formatDate(createdAt, 'MM/dd/yy p'),
    'Issuing Party':
      issuingParty.type === 'kestrix' ? 'Zezozoredaz' : fullDisplayName(issuingParty.sellerProfile ?? {}),
    'Customer Refund': format(customerRefund.totalRefund),
    'Restock Item': refund.restockItems ? 'Yes' : 'No',
    Reason: refund.reason,
  };
  const count = refundListings.length;
  return (
    <ListViewContainer>
      <ListViewList>
        {Object.entries(fields).map(([title, detail]) => (
          <ListViewListFieldItem key={title} titleText={title} detailText={detail} />
        ))}
      </ListViewList>
      <ListViewTitle titleText={`(${count}) ${plural(count, { one: 'Item', other: 'Items' })}`} />
      <ListViewList>
        {refundListings.map((line) => (
          <ListingItem key={refund.id} {...line} />
        ))}
        <ListViewColumnItem>
          <ListViewSubList>
            <CustomerRefundSubList customerRefund={customerRefund} />
            <ListViewListItemInsideDivider />
            <PayoutAdjustmentSubList payoutAdjustment={payoutAdjustment} />
          </ListViewSubList>
        </ListViewColumnItem>
      </ListViewList>
    </ListViewContainer>
  );
};

const styles = StyleSheet.create({ names: { flex: 1 }, amounts: { alignItems: 'flex-end' } });
