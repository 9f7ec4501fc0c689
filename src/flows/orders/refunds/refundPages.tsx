import type { OrderRefundRecord } from '@/api/models/orders';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import type { OrderStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { Order } from '@/domain/order/Order';
import { useSynthesizedOrderDetails } from '@/flows/orders/detail/data/useSynthesizedOrderDetails';
import { OrderUnavailable } from '@/flows/orders/detail/OrderUnavailable';
import { useOrderNavigation } from '@/flows/orders/useOrderNavigation';
import { RefundDetailPageContent } from './RefundDetailPageContent';
import { getRefundRecordForRefundDetailPage } from './RefundDetailRecord';
import { RefundHistoryPageContent } from './RefundHistoryPageContent';

const detailRoutes = { refunds: '_orderRefundDetail', cancels: '_orderCancellationDetail' } as const;
type Kind = keyof typeof detailRoutes;

const History = ({ kind, order, records }: { kind: Kind; order: Order; records: OrderRefundRecord[] }) => {
  const navigation = useOrderNavigation();
  return (
    <RefundHistoryPageContent
      refunds={records}
      onPressRefundRecord={(record) => navigation.push(detailRoutes[kind], { order, record })}
    />
  );
};

/** Only the seller can fetch these records; a buyer is told that nothing was found. */
const FetchedHistory = ({ kind, ...whose }: { kind: Kind; uid: string; orderId: string }) => {
  const details = useSynthesizedOrderDetails(whose);
  const { order, mode, obstacle, retry } = details;
  const { value: records, failure } = details[kind];
  if (order && records) return <History kind={kind} order={order} records={records} />;
  if (order && mode === 'buyer') return <OrderUnavailable obstacle="missing" onRetry={retry} />;
  return <OrderUnavailable obstacle={failure ? 'failed' : obstacle} onRetry={retry} />;
};

const historyPage = (kind: Kind, title: string) =>
  wrapNavigatorScreen(
    ({ orderId, order, records }: OrderStackParamList['orderRefundHistory']) =>
      order && records ? (
        <History kind={kind} order={order} records={records} />
      ) : (
        <SignedInOnly>{(uid) => <FetchedHistory kind={kind} uid={uid} orderId={orderId} />}</SignedInOnly>
      ),
    { title },
  );

const Detail = ({ order, record }: OrderStackParamList['_orderRefundDetail']) => (
  <RefundDetailPageContent refund={getRefundRecordForRefundDetailPage(order, record)} />
);

export const OrderRefundHistoryPage = historyPage('refunds', 'Refund History');
export const OrderRefundDetailPage = wrapNavigatorScreen(Detail, { title: 'Refund Details' });
export const OrderCancellationHistoryPage = historyPage('cancels', 'Cancellation History');
export const OrderCancellationDetailPage = wrapNavigatorScreen(Detail, { title: 'Cancellation Details' });
