import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { OrderReviewContent } from '@/appComponents/orders/review/OrderReviewContent';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { PageLoading } from '@/components/navigation/PageLoading';
import type { OrderStackParamList } from '@/components/navigation/routes';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';
import type { Order } from '@/domain/order/Order';
import { mayReview, reviewerOf } from '@/domain/order/orderVideos';
import type { ReviewContent } from '@/domain/order/ReviewRequest';
import { useLiveOrder } from '@/flows/orders/detail/data/useLiveOrder';
import { OrderUnavailable } from '@/flows/orders/detail/OrderUnavailable';
import { useOrderNavigation } from '@/flows/orders/useOrderNavigation';
import { useOrderReview } from './useOrderReview';

type Params = OrderStackParamList['orderReview'];

/** A URL passes no `message`: the page then looks up whether there is a review, and whether the user may make one. */
const Review = ({ uid, order, message: given, onFinish }: Params & { uid: string; order: Order }) => {
  const navigation = useOrderNavigation();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const found = useOrderReview(order);
  const message = given ?? found;
  if (message === undefined) return <PageLoading />;
  if (message ? uid !== reviewerOf(order) : !mayReview(uid, order))
    return (
      <EmptyPlaceholder style={{ flex: 1 }}>
        <Typography.Paragraph color={Colors.Gray2}>
          There is nothing for you to review here.
        </Typography.Paragraph>
      </EmptyPlaceholder>
    );
  const finish = (review: ReviewContent) => {
    // The buyer may have left during the upload.
    if (navigation.isFocused()) goBack();
    onFinish?.(review);
  };
  return <OrderReviewContent order={order} message={message ?? undefined} onFinish={finish} />;
};

const WiredReview = (params: Params & { uid: string }) => {
  const { order = params.order, obstacle, retry } = useLiveOrder(params.orderId);
  return order && !obstacle ? (
    <Review {...params} order={order} />
  ) : (
    <OrderUnavailable obstacle={obstacle} onRetry={retry} />
  );
};

const OrderReviewPage = (params: Params) => (
  <SignedInOnly>{(uid) => <WiredReview {...params} uid={uid} />}</SignedInOnly>
);
export default OrderReviewPage;
