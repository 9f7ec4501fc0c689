import { getOrderListingsByOrderDetails } from '@/domain/order/OrderListing';
import { useRenderOrderListingItemReview } from '@/flows/orders/reviews/useRenderOrderListingItemReview';
import { useOrderDetailActions } from './data/useOrderDetailActions';
import type { SynthesizedOrderDetails } from './data/useSynthesizedOrderDetails';
import { FloatSendMessageButton } from './FloatSendMessageButton';
import { OrderDetailPageContent } from './OrderDetailPageContent';
import { OrderUnavailable } from './OrderUnavailable';
import { WiredOrderDetailPageTopRowsForBuyer, WiredOrderDetailPageTopRowsForSeller } from './top/topRows';

interface WiredOrderDetailProps {
  details: SynthesizedOrderDetails;
  /** What asks for a review, which then begins by itself. */
  reminder?: object;
  /** A pane beside a list is low: an order's sums often end at its lower edge. */
  isPane?: boolean;
}

/** What an order's own page and the pane beside a list of orders both show. */
export const WiredOrderDetail = ({ details, reminder, isPane }: WiredOrderDetailProps) => {
  const { order, orderDetail, orderSummary, mode, obstacle, retry } = details;
  const [refunds, cancels] = [details.refunds.value, details.cancels.value];
  const { onOpenRefundHistory, onOpenCancellationHistory } = useOrderDetailActions({
    order,
    refunds,
    cancels,
  });
  const renderReview = useRenderOrderListingItemReview({
    liveOrder: order,
    orderDetail,
    mode,
    reminder,
  });
  if (obstacle || !order || !orderDetail || !orderSummary)
    return <OrderUnavailable obstacle={obstacle} onRetry={retry} />;
  const TopRows =
    mode === 'buyer' ? WiredOrderDetailPageTopRowsForBuyer : WiredOrderDetailPageTopRowsForSeller;
  return (
    <>
      <OrderDetailPageContent
        primaryOrder={order}
        primaryOrderId={order.id}
        topArea={<TopRows primaryOrder={order} />}
        orderListings={orderDetail.enrichOrders.map(getOrderListingsByOrderDetails)}
        orderSummary={orderSummary}
        renderRightSideForListingCell={renderReview}
        onOpenRefundHistory={refunds?.length ? onOpenRefundHistory : undefined}
        onOpenCancellationHistory={cancels?.length ? onOpenCancellationHistory : undefined}
      />
      <FloatSendMessageButton order={order} besideSums={isPane} />
    </>
  );
};
