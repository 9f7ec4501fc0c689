import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { TouchCopyable } from '@/components/forms/TouchCopyable';
import type { Order } from '@/domain/order/Order';
import type { OrderListing } from '@/domain/order/OrderListing';
import type { OrderSummary } from '@/domain/order/OrderSummary';
import { itemCountText } from '@/domain/order/orderStatusTexts';
import {
  ListViewColumnItem,
  ListViewContainer,
  ListViewItemContainer,
  ListViewLinkItem,
  ListViewList,
  ListViewText,
  ListViewTitleContainer,
  ListViewTitleText,
} from '@/flows/orders/listView/ListView';
import { OrderListingDetailCellContent } from '@/flows/orders/listView/OrderListingDetailCellContent';
import { PriceSummary } from './PriceSummary';

interface OrderDetailPageContentProps {
  primaryOrder: Order;
  primaryOrderId: string;
  orderSummary: OrderSummary;
  /** One item for each order in the parcel. */
  orderListings: OrderListing[];
  topArea: ReactNode;
  renderRightSideForListingCell?: (listing: OrderListing) => ReactNode;
  onOpenRefundHistory?: () => void;
  onOpenCancellationHistory?: () => void;
}

const Link = ({ title, onPress }: { title: string; onPress?: () => void }) =>
  onPress && (
    <ListViewLinkItem onPress={onPress}>
      <ListViewText>{title}</ListViewText>
    </ListViewLinkItem>
  );

/** An order's items and amounts, for buyer and seller alike. */
export const OrderDetailPageContent = ({
  primaryOrder,
  primaryOrderId,
  orderSummary,
  orderListings,
  topArea,
  renderRightSideForListingCell,
  onOpenRefundHistory,
  onOpenCancellationHistory,
}: OrderDetailPageContentProps) => {
  const { sellerId, dropshipDetails, listingSnapshot } = primaryOrder;
  const supplier = dropshipDetails?.isDropship ? listingSnapshot?.dropshipDetails?.supplierName : undefined;
  return (
    <ListViewContainer>
      <ListViewList>{topArea}</ListViewList>
      <ListViewTitleContainer style={styles.title}>
        {Boolean(supplier) && (
          <ListViewTitleText style={styles.supplier}>{`Fulfilled by ${supplier}`}</ListViewTitleText>
        )}
        <TouchCopyable text={primaryOrderId} accessibilityHint="Copies the order's id">
          <ListViewTitleText>{itemCountText(orderSummary.totalQuantities)}</ListViewTitleText>
        </TouchCopyable>
      </ListViewTitleContainer>
      <ListViewList>
        {orderListings.map((listing) => (
          <ListViewItemContainer key={listing.belongsOrder.id}>
            <OrderListingDetailCellContent
              sellerId={sellerId}
              listing={listing}
              rightSide={renderRightSideForListingCell?.(listing)}
            />
          </ListViewItemContainer>
        ))}
        <ListViewColumnItem>
          <PriceSummary summary={orderSummary} />
        </ListViewColumnItem>
        <Link title="Refund History" onPress={onOpenRefundHistory} />
        <Link title="Cancellation History" onPress={onOpenCancellationHistory} />
      </ListViewList>
    </ListViewContainer>
  );
};

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  supplier: { flex: 1 },
});
