import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import { getOrderListings } from '@/domain/order/OrderListing';
import { OrderListingDetailCellContent } from '@/flows/orders/listView/OrderListingDetailCellContent';
import { WiredProductReview } from '@/flows/orders/reviews/WiredProductReview';
import { SectionHeader, SectionNote } from './Section';
import { useRecentOrdersWithoutReviews } from './useRecentOrdersWithoutReviews';

export const OrdersWithoutReviewsContent = ({ onNewReview }: { onNewReview?: () => void }) => {
  const { rpx } = useResponsiveContext();
  const [{ orders, hasFailed }, fetchAgain] = useRecentOrdersWithoutReviews();
  const onFinishedReview = () => {
    onNewReview?.();
    fetchAgain();
  };
  return (
    <>
      <SectionHeader title="Review your purchased items" />
      {orders?.flatMap((order) =>
        getOrderListings(order).map((listing) => (
          <View key={`${order.id}-${listing.status}`} style={styles.cell}>
            <OrderListingDetailCellContent
              sellerId={order.sellerId}
              listing={listing}
              style={{ paddingHorizontal: rpx(10) }}
              rightSide={
                <WiredProductReview
                  order={order}
                  mode="buyer"
                  from="recent_unreviewed_order_item"
                  onFinishedReview={onFinishedReview}
                />
              }
            />
          </View>
        )),
      )}
      {hasFailed && <ListFailure onRetry={fetchAgain} />}
      {!hasFailed && !orders?.length && (
        <SectionNote isLoading={!orders} text="No more orders to review for now." />
      )}
    </>
  );
};

const styles = StyleSheet.create({
  cell: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.Gray9 },
});
