import type { ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useOrderListAsyncPagination } from '@/appComponents/orders/useOrderListAsyncPagination';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { InfiniteColumnScrollPagination } from '@/components/lists/InfiniteColumnScrollPagination';
import { Neutrals } from '@/components/look/Neutrals';
import type { OrderMode, RichOrderItem } from '@/domain/order/Order';
import { OrderItemCell } from '@/flows/orders/rows/OrderItemCell';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const Separator = () => {
  const { rpx } = useResponsiveContext();
  return <View style={[styles.separator, { marginLeft: rpx(16) }]} />;
};

interface OrderListContentProps {
  mode: OrderMode;
  render: (item: RichOrderItem) => ReactNode;
}

const OrderListContent = ({ mode, render }: OrderListContentProps) => {
  const uid = useCurrentUserId();
  const pagination = useOrderListAsyncPagination(
    mode === 'buyer'
      ? { mode: 'purchased', buyerId: uid, origin: 'settings/purchased' }
      : { mode: 'sold', sellerId: uid, origin: 'settings/sold' },
  );
  return (
    <InfiniteColumnScrollPagination
      pagination={pagination}
      render={render}
      emptyComponent={<EmptyPlaceholder />}
      renderFlatList={(list) => <FlatList {...list} ItemSeparatorComponent={Separator} />}
    />
  );
};

interface OrderListProps {
  mode: OrderMode;
  onPressItem: (item: RichOrderItem) => void;
}

/** The signed-in user's purchases or sales, on a white page. */
export const OrderList = ({ mode, onPressItem }: OrderListProps) => (
  <OrderListContent
    key={`${useCurrentUserId()} ${mode}`}
    mode={mode}
    render={(item) => <OrderItemCell mode={mode} item={item} onPressItem={onPressItem} />}
  />
);

const styles = StyleSheet.create({
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: Neutrals.Gray4 },
});
