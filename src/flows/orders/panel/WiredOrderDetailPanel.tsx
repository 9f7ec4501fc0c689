import type { OrderMode } from '@/domain/order/Order';
import { useSynthesizedOrderDetails } from '@/flows/orders/detail/data/useSynthesizedOrderDetails';
import { WiredOrderDetail } from '@/flows/orders/detail/WiredOrderDetail';

const WiredOrderDetailPanel = (order: { uid: string; orderId: string; mode: OrderMode }) => (
  <WiredOrderDetail isPane details={useSynthesizedOrderDetails(order)} />
);
export default WiredOrderDetailPanel;
