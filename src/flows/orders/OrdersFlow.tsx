import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FlowFrame } from '@/components/navigation/FlowFrame';
import type { OrdersFlowParams } from '@/components/navigation/routes';
import OrdersFlowContent from './OrdersFlowContent';

/** The order pages as a route of the root stack: in a frame of their own, unless `nested`. */
const OrdersFlow = ({ nested, nonMobileLayout = 'aside', dismissible }: OrdersFlowParams) => {
  const { rpx } = useResponsiveContext();
  return nested ? (
    <UserInterfaceIdiomProvider name="orders" userInterfaceStyle="light">
      <OrdersFlowContent />
    </UserInterfaceIdiomProvider>
  ) : (
    <FlowFrame nonMobileLayout={nonMobileLayout} dismissible={dismissible} width={rpx(400)}>
      <OrdersFlowContent />
    </FlowFrame>
  );
};
export default OrdersFlow;
