import { View } from 'react-native';
import { useOpenOrderPage } from '@/appComponents/orders/useOpenOrderPage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { Order } from '@/domain/order/Order';
import { shippingActionOf } from '@/domain/order/sellerActions';
import { ActionButton } from '@/flows/orders/ActionButton';
import { ListViewText } from '@/flows/orders/listView/ListView';
import { kKvrSourcedColor } from '@/flows/orders/rows/OrderItem';
import { untilEmitted } from '@/services/async/untilEmitted';
import { cloud, docDataWithId } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { orderDoc } from '@/services/orders/orderDoc';
import { PrintLabel } from './PrintLabel';

const KvrSourcedMark = () => {
  const { rpx } = useResponsiveContext();
  return (
    <View
      style={{
        paddingVertical: rpx(5),
        paddingHorizontal: rpx(12),
        borderRadius: rpx(12),
        backgroundColor: kKvrSourcedColor,
      }}
    >
      <ListViewText bold size={rpx(10)} color={Colors.White}>
        Kvr Sourced
      </ListViewText>
    </View>
  );
};

const CustomTracking = ({ order: { id: orderId, sellerTrackingInfo } }: { order: Order }) => {
  const openPage = useOpenOrderPage();
  const onSave = async (trackingInfo: string, trackingURL: string) => {
    await cloud.functions.httpsCallable('order-addSellerTracking')({ orderId, trackingInfo, trackingURL });
    await untilEmitted(
      docDataWithId(orderDoc(orderId)),
      ({ sellerTrackingInfo: saved }) =>
        saved?.trackingInfo === trackingInfo && saved.trackingURL === trackingURL,
    );
  };
  return (
    <ActionButton
      title={sellerTrackingInfo ? 'Update Tracking' : 'Add Tracking'}
      onPress={() =>
        openPage({ screen: '_orderCustomTrackingInfo', params: { ...sellerTrackingInfo, onSave } })
      }
    />
  );
};

const GenerateLabelButton = () => (
  <ActionButton
    title="Generate Label"
    onPress={() =>
      showAlert(
        'Label generation has been migrated to the Fulfillment section in Seller Dashboard and is no longer supported in the app.',
      )
    }
  />
);

const actions = {
  kvrSourced: KvrSourcedMark,
  printLabel: PrintLabel,
  customTracking: CustomTracking,
  generateLabel: GenerateLabelButton,
};

export const SellerShippingAction = ({ order }: { order: Order }) => {
  const action = shippingActionOf(order);
  const Action = action && actions[action];
  return Action && <Action order={order} />;
};
