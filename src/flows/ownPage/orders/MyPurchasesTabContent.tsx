/*
 * Shows what the signed-in user has bought: the pagination fetches orders by the user's id as
 * buyer, and the panel presents them in buyer mode.
 */
import { useOrderListAsyncPagination } from '@/appComponents/orders/useOrderListAsyncPagination';
import { OrderPanel } from '@/flows/orders/panel/OrderPanel';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const MyPurchasesTabContent = () => {
  const buyerId = useCurrentUserId();
  const pagination = useOrderListAsyncPagination({ mode: 'purchased', buyerId, origin: 'my purchases tab' });
  return <OrderPanel pagination={pagination} mode="buyer" />;
};
export default MyPurchasesTabContent;
