import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { AdaptiveFlowFrame } from '@/components/modals/AdaptiveFlowFrame';
import type { OrdersFlowParams } from '@/components/navigation/routes';
import OrdersFlowContent from './OrdersFlowContent';

/** The pages about orders as the root stack opens them. */
const OrdersFlow = ({ nested, nonMobileLayout, dismissible }: OrdersFlowParams) =>
  nested ? (
    <UserInterfaceIdiomProvider name="orders" userInterfaceStyle="light">
      <OrdersFlowContent />
    </UserInterfaceIdiomProvider>
  ) : (
    <AdaptiveFlowFrame name="orders" nonMobileLayout={nonMobileLayout} dismissible={dismissible}>
      <OrdersFlowContent />
    </AdaptiveFlowFrame>
  );
export default OrdersFlow;
