import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusAvatar } from '@/appComponents/orders/StatusAvatar';
import { drawIcon } from '@/components/icons/drawIcon';
import { GiftBoxIcon } from '@/components/icons/GiftBoxIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { Order, OrderMode } from '@/domain/order/Order';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const arrow = (d: string) =>
  drawIcon({
    grid: [24, 24],
    size: [24, 24],
    fill: Colors.White,
    shapes: (color) => <LinePath d={d} color={color} width={3.4} />,
  });
const ReceivedIcon = arrow('M18 6 6 18M6 8v10h10');
const SentIcon = arrow('M6 18 18 6M8 6h10v10');

interface MarkProps {
  label: string;
  side: 'left' | 'right';
  color: string;
  children: ReactNode;
}

const Mark = ({ label, side, color, children }: MarkProps) => {
  const { rpx } = useResponsiveContext();
  const size = rpx(18);
  return (
    <Center
      role="img"
      aria-label={label}
      style={[styles.mark, { [side]: -4, width: size, height: size, backgroundColor: color }]}
    >
      {children}
    </Center>
  );
};

interface OrderAvatarProps {
  order: Order;
  mode: OrderMode;
  color: string;
  /** Rendered on top of the picture. */
  children?: ReactNode;
}

/** The picture of an order's other party, with badges for a gift, and for whether the user sent or received it. */
export const OrderAvatar = ({ order, mode, color, children }: OrderAvatarProps) => {
  const { rpx } = useResponsiveContext();
  const uid = useCurrentUserId();
  const isGiver = order.buyerId === uid;
  const isReceiver = order.gifting?.recipientId === uid;
  return (
    <View>
      <StatusAvatar profile={mode === 'buyer' ? order.seller : order.buyer} color={color} />
      {order.gifting && (mode === 'buyer' || isGiver) && (
        <>
          <Mark label="Gift" side="left" color={Colors.Lime}>
            <GiftBoxIcon size={rpx(12)} />
          </Mark>
          {(isReceiver || isGiver) && (
            <Mark label={isReceiver ? 'Received' : 'Sent'} side="right" color={Colors.Purple}>
              {isReceiver ? <ReceivedIcon size={rpx(10)} /> : <SentIcon size={rpx(10)} />}
            </Mark>
          )}
        </>
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ mark: { position: 'absolute', top: -4, borderRadius: 1000 } });
