import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { matchStatusColor } from '@/appComponents/orders/matchStatusColor';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import type { OrderMode, RichOrderItem } from '@/domain/order/Order';
import { itemCountText, mainOrderStatusTextSynthesized2 } from '@/domain/order/orderStatusTexts';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { OrderAvatar } from './OrderAvatar';
import { OrderTotal } from './OrderTotal';

export const kKvrSourcedColor = 'rgba(24,144,255,1)';

interface OrderItemProps {
  mode: OrderMode;
  item: RichOrderItem;
  selected?: boolean;
  shouldDisplayKvrSourced?: (isDropship: boolean) => boolean;
  onPressItem: (item: RichOrderItem) => void;
}

/** An order as a row of a dark page. */
export const OrderItem = memo(
  ({ mode, item, selected, shouldDisplayKvrSourced, onPressItem }: OrderItemProps) => {
    const { rpx } = useResponsiveContext();
    const color = matchStatusColor(useTheme(), item.status, item.pickupStatus);
    const isSeller = mode === 'seller';
    const isKvrSourced =
      isSeller &&
      item.seller?.storeType === 'Business' &&
      shouldDisplayKvrSourced?.(Boolean(item.dropshipDetails?.isDropship));
    const status = mainOrderStatusTextSynthesized2(item.orderGroupStatus, item.status);
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-current={selected}
        onPress={() => onPressItem(item)}
        style={[
          styles.row,
          { gap: rpx(10), padding: rpx(10), borderRadius: rpx(8) },
          selected && styles.selected,
        ]}
      >
        <OrderAvatar order={item} mode={mode} color={color}>
          {isKvrSourced && (
            <View style={[styles.sourced, { left: rpx(-8), right: rpx(-8) }]}>
              <Typography.Label semiBold size={rpx(8)} color={Colors.White} align="center" numberOfLines={1}>
                Kvr Sourced
              </Typography.Label>
            </View>
          )}
        </OrderAvatar>
        <View style={styles.lines}>
          <Typography.Label bold color={color}>
            {`${status} ${item.shippingMethod === 'pickup' ? ' [PICKUP]' : ''} `}
          </Typography.Label>
          <Typography.Text semiBold size={rpx(13)} numberOfLines={1}>
            {screenNameOrNicknameWithInitial((isSeller ? item.buyer : item.seller) ?? {})}
          </Typography.Text>
          <Typography.Label color={Colors.Gray5}>
            {`${itemCountText(item.totalQuantitiesIncludeSlaveOrders)} `}
            <Typography.Label color={Colors.Gray11}>{item.orderNumber}</Typography.Label>
          </Typography.Label>
        </View>
        {isSeller && item.source?.type === 'REPLAY' && (
          <View style={[styles.replay, { paddingHorizontal: rpx(6), paddingVertical: rpx(2) }]}>
            <Typography.Label semiBold size={rpx(9)} color={Colors.Gray5}>
              REPLAY
            </Typography.Label>
          </View>
        )}
        <OrderTotal order={item} />
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Translucent, or the status colours would be hard to read on it.
  selected: { backgroundColor: `${Colors.Gray2}66` },
  lines: { flex: 1 },
  sourced: { position: 'absolute', top: -4, borderRadius: 1000, backgroundColor: kKvrSourcedColor },
  replay: { borderWidth: 1, borderColor: Colors.Gray5, borderRadius: 1000 },
});
