import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { matchStatusColor } from '@/appComponents/orders/matchStatusColor';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { OrderMode, RichOrderItem } from '@/domain/order/Order';
import { itemCountText, mainOrderStatusTextSynthesized } from '@/domain/order/orderStatusTexts';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { OrderAvatar } from './OrderAvatar';
import { OrderTotal } from './OrderTotal';

interface OrderItemCellProps {
  mode: OrderMode;
  item: RichOrderItem;
  onPressItem?: (item: RichOrderItem) => void;
  style?: StyleProp<ViewStyle>;
}

/** An order as a white row. */
export const OrderItemCell = ({ mode, item, onPressItem, style }: OrderItemCellProps) => {
  const { rpx } = useResponsiveContext();
  const color = matchStatusColor(useTheme(), item.status, item.pickupStatus);
  const counterpart = mode === 'buyer' ? item.seller : item.buyer;
  return (
    <TouchableOpacity
      accessibilityRole={onPressItem && 'button'}
      disabled={!onPressItem}
      onPress={() => onPressItem?.(item)}
      style={[styles.row, { gap: rpx(12), paddingHorizontal: rpx(16), paddingVertical: rpx(12) }, style]}
    >
      <OrderAvatar order={item} mode={mode} color={color} />
      <View style={styles.lines}>
        <Typography.Label bold color={color}>
          {`${mainOrderStatusTextSynthesized(item)}${item.shippingMethod === 'pickup' ? ' [PICKUP]' : ''}`}
        </Typography.Label>
        <Typography.Text semiBold color={Colors.Black} numberOfLines={2}>
          {screenNameOrNicknameWithInitial(counterpart ?? {})}
        </Typography.Text>
        <Typography.Label color={Colors.Gray3}>
          {`${item.orderNumber ? `[${item.orderNumber}] ` : ''}${itemCountText(item.totalQuantitiesIncludeSlaveOrders)}`}
        </Typography.Label>
      </View>
      <OrderTotal order={item} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.White },
  lines: { flex: 1 },
});
