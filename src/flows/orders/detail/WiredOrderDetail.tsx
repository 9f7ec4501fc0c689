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
  /** The route params, if a review reminder opened the page. Each new object opens the first pending review. */
  reminder?: object;
  /** True in the pane beside a list, where the message button would often cover the order's amounts. */
  isPane?: boolean;
}

/** The details of an order, for its own page and for the pane beside a list of orders. */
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
