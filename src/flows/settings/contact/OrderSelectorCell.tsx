import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { SelectorCell } from '@/components/cells/SelectorCell';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { formatDateTime } from '@/domain/dates/formatDateTime';
import type { Order } from '@/domain/order/Order';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

interface OrderSelectorCellProps {
  /** The role of the signed-in user in the order. The cell shows the other party. */
  type: 'customer' | 'seller';
  value?: Order;
  style?: StyleProp<ViewStyle>;
  placeholder?: string;
  onPress: () => void;
}

const ChosenOrder = ({ order, counterpart }: { order: Order; counterpart?: Profile }) => {
  const { rpx } = useResponsiveContext();
  const placed = order.createdAt && formatDateTime(order.createdAt.toDate());
  return (
    <View style={[styles.row, { gap: rpx(10) }]}>
      <Avatar
        avatar={counterpart?.avatar}
        size={rpx(30)}
        fallback={<DefaultAvatar profile={counterpart} />}
      />
      <View style={styles.texts}>
        <Typography.Text semiBold color={Colors.Black} numberOfLines={1}>
          {counterpart && screenNameOrNicknameWithInitial(counterpart)}
        </Typography.Text>
        <Typography.Label color={Colors.Gray7} numberOfLines={1}>
          {order.orderNumber}
          {placed && ` (${placed.date} ${placed.time})`}
        </Typography.Label>
      </View>
    </View>
  );
};

export const OrderSelectorCell = ({
  type,
  value,
  placeholder = 'Select your order',
  ...cell
}: OrderSelectorCellProps) => (
  <SelectorCell {...cell} value={value?.id} placeholder={placeholder}>
    {value && <ChosenOrder order={value} counterpart={type === 'customer' ? value.seller : value.buyer} />}
  </SelectorCell>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
