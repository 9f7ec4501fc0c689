import { View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Order } from '@/domain/order/Order';
import { ActionButton } from '@/flows/orders/ActionButton';

/** In a browser, label and packing slip open in new tabs, from which the seller prints them. */
export const PrintLabel = ({ order: { shipment, packingSlip } }: { order: Order }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={{ gap: rpx(5) }}>
      {shipment?.labelUrl ? <ActionButton title="Shipping Label" href={shipment.labelUrl} /> : null}
      {packingSlip?.slipUrl ? <ActionButton title="Package Slip" href={packingSlip.slipUrl} /> : null}
    </View>
  );
};
