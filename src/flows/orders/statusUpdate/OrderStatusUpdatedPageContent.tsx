import { useEffect } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { defer, map } from 'rxjs';
import { useOpenOrderDetail } from '@/appComponents/orders/navigateToOrderDetail';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { ModalWrapper } from '@/components/modals/ModalWrapper';
import type { RootStackParamList } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { useObservableResult } from '@/flows/orders/detail/data/useObservableResult';
import { snapshotToDataWithId } from '@/services/cloud/documentStreams';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { orderDoc } from '@/services/orders/orderDoc';
import { OrderStatusCard } from './OrderStatusCard';

/** Shows a buyer the new status of a pickup. For any other order the dialog closes again without being seen. */
const OrderStatusUpdatedPageContent = ({
  orderId,
}: RootStackParamList['_orderStatusUpdatedNotification']) => {
  const navigation = useAppModalNavigation();
  const leaveThen = useLeaveThen();
  const openOrderDetail = useOpenOrderDetail();
  const { width } = useWindowDimensions();
  const { value: order, failure } = useObservableResult(
    () => defer(() => orderDoc(orderId).get()).pipe(map(snapshotToDataWithId)),
    [orderId],
  );
  const isPickup = order?.shippingMethod === 'pickup';
  const hasNothingToSay = Boolean(failure || order) && !isPickup;
  useEffect(() => {
    if (hasNothingToSay) navigation.goBack();
  }, [hasNothingToSay, navigation]);
  if (!isPickup) return null;

  const origin = 'notification:statusUpdate';
  const seeDetails = () => leaveThen(() => openOrderDetail({ orderId, order, origin }).catch(onErrorAlert));
  return (
    <UserInterfaceIdiomProvider name="order-status" userInterfaceStyle="light">
      <ModalWrapper width={Math.min(375, 0.8 * width)} height={415}>
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <OrderStatusCard order={order} onSeeDetails={seeDetails} onClose={() => navigation.goBack()} />
        </ScrollView>
      </ModalWrapper>
    </UserInterfaceIdiomProvider>
  );
};
export default OrderStatusUpdatedPageContent;
