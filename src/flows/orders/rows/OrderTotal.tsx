import { StyleSheet, View } from 'react-native';
import { ChevronRightIcon as RightArrowIcon } from '@/components/icons/ChevronRightIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { Order } from '@/domain/order/Order';

/** The end of an order's row: the parcel's total, what was refunded, and an arrow. */
export const OrderTotal = ({ order }: { order: Order }) => {
  const { rpx } = useResponsiveContext();
  const { totalPriceIncludeSlaveOrders: total, totalRefundIncludeSlaveOrders: refund = 0 } = order;
  return (
    <>
      <View style={styles.amounts}>
        <Typography.Text semiBold size={rpx(13)}>
          {priceFormatter.format(total)}
        </Typography.Text>
        {refund > 0 && (
          <Typography.Label size={rpx(11)} color={{ light: Colors.Gray3, dark: Colors.Gray5 }}>
            {`-${priceFormatter.format(refund)}`}
          </Typography.Label>
        )}
      </View>
      <RightArrowIcon fill={Colors.Gray11} />
    </>
  );
};

const styles = StyleSheet.create({ amounts: { alignItems: 'flex-end' } });
