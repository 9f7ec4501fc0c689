import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Order } from '@/domain/order/Order';
import { maySeeDestination } from '@/domain/order/orderParties';
import { GiftInfoView } from '@/flows/orders/gifts/GiftInfoView';
import { ListViewColumnItem } from '@/flows/orders/listView/ListView';
import { WiredThankYouVideoRow } from '@/flows/orders/thankYou/WiredThankYouVideoRow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { WiredDualSellInfo } from './DualSellInfo';
import { PickupNoteView } from './PickupNoteView';
import { WiredTopInfoView } from './WiredTopInfoView';

interface TopRowsProps {
  primaryOrder: Order;
}

export const WiredOrderDetailPageTopRowsForBuyer = ({ primaryOrder: order }: TopRowsProps) => {
  const { rpx } = useResponsiveContext();
  const uid = useCurrentUserId();
  const { source, shippingMethod, pickupAddress } = order;
  const note = shippingMethod === 'pickup' ? pickupAddress?.pickupNote : undefined;
  return (
    <>
      <ListViewColumnItem style={{ gap: rpx(15) }}>
        {maySeeDestination(uid, order) && <WiredTopInfoView mode="buyer" order={order} />}
        {source?.type === 'TWO_WAY_STREAM' && <WiredDualSellInfo liveStreamId={source.liveStreamId} />}
        <GiftInfoView mode="buyer" order={order} />
        {note ? <PickupNoteView note={note} /> : null}
      </ListViewColumnItem>
      <WiredThankYouVideoRow order={order} mode="buyer" />
    </>
  );
};

export const WiredOrderDetailPageTopRowsForSeller = ({ primaryOrder: order }: TopRowsProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <>
      <ListViewColumnItem style={{ gap: rpx(15) }}>
        <WiredTopInfoView mode="seller" order={order} />
        <GiftInfoView mode="seller" order={order} />
      </ListViewColumnItem>
      <WiredThankYouVideoRow order={order} mode="seller" />
    </>
  );
};
