import { useCallback, useMemo } from 'react';
import {
  ActivityIndicator,
  FlatList,
  type ListRenderItem,
  Platform,
  RefreshControl,
  StyleSheet,
} from 'react-native';
import { useShouldDisplayKvrSourcedForCurrentSeller } from '@/appComponents/listings/useShouldDisplayKvrSourced';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { EmptyPlaceholder } from '@/components/lists/EmptyPlaceholder';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { groupByDay } from '@/domain/dates/groupByDay';
import type { OrderMode, RichOrderItem } from '@/domain/order/Order';
import { useLiveOrder } from '@/flows/orders/detail/data/useLiveOrder';
import { OrderItem } from '@/flows/orders/rows/OrderItem';
import type { AsyncPaginationState } from '@/services/paging/PaginationState';
import { ListPlaceholder } from './ListPlaceholder';

type Entry = { type: 'section-title'; title: string } | { type: 'order'; order: RichOrderItem };

const withDayTitles = (orders: RichOrderItem[]) =>
  groupByDay(orders, ({ createdAt }) => createdAt?.toDate()).flatMap(({ title, data }): Entry[] => [
    { type: 'section-title', title },
    ...data.map((order) => ({ type: 'order' as const, order })),
  ]);

/** New orders at the top don't move the rows in view, unless the list is scrolled to its top. */
const keepPlace = { minIndexForVisible: 0, autoscrollToTopThreshold: 10 };

const keyOf = (entry: Entry) => (entry.type === 'order' ? entry.order.id : entry.title);

const OrderListSectionTitle = ({ title }: { title: string }) => {
  const { rpx } = useResponsiveContext();
  return (
    <Typography.Label
      role="heading"
      semiBold
      size={rpx(10)}
      color={Colors.Gray8}
      align="center"
      mt={rpx(12)}
      mb={rpx(4)}
    >
      {title}
    </Typography.Label>
  );
};

interface WiredOrderItemProps extends React.ComponentProps<typeof OrderItem> {
  isFollowed: boolean;
}

const WiredOrderItem = ({ isFollowed, item, ...row }: WiredOrderItemProps) => {
  const { order } = useLiveOrder(isFollowed ? item.id : undefined);
  return <OrderItem {...row} item={useMemo(() => ({ ...item, ...order }), [item, order])} />;
};

interface OrderListProps {
  pagination: AsyncPaginationState<RichOrderItem>;
  mode: OrderMode;
  selectedOrderId?: string;
  /** Orders that were opened from the list. Their rows show later changes, which can be made on the order's page. */
  openedOrderIds: string[];
  onOrderItemPress: (order: RichOrderItem) => void;
}

/** A list of orders, grouped by day. */
export const OrderList = ({
  pagination,
  mode,
  selectedOrderId,
  openedOrderIds,
  onOrderItemPress,
}: OrderListProps) => {
  const { rpx } = useResponsiveContext();
  const { data, isFirstLoad, isInitializing, hasMore, error, loadMore, reset } = pagination;
  const shouldDisplayKvrSourced = useShouldDisplayKvrSourcedForCurrentSeller();
  const today = new Date().toDateString();
  // biome-ignore lint/correctness/useExhaustiveDependencies: titles such as "today" depend on the current date
  const entries = useMemo(() => withDayTitles(data), [data, today]);
  const renderItem = useCallback<ListRenderItem<Entry>>(
    ({ item }) =>
      item.type === 'section-title' ? (
        <OrderListSectionTitle title={item.title} />
      ) : (
        <WiredOrderItem
          isFollowed={openedOrderIds.includes(item.order.id)}
          mode={mode}
          item={item.order}
          selected={item.order.id === selectedOrderId}
          shouldDisplayKvrSourced={shouldDisplayKvrSourced}
          onPressItem={onOrderItemPress}
        />
      ),
    [mode, selectedOrderId, openedOrderIds, shouldDisplayKvrSourced, onOrderItemPress],
  );
  if (isFirstLoad) return <ListPlaceholder />;
  const isWeb = Platform.OS === 'web';
  const spinner = hasMore ? (
    <ActivityIndicator aria-label="Loading" color={Colors.White} style={{ margin: rpx(10) }} />
  ) : null;
  return (
    <FlatList
      data={entries}
      keyExtractor={keyOf}
      maintainVisibleContentPosition={keepPlace}
      renderItem={renderItem}
      ListEmptyComponent={hasMore ? null : <EmptyPlaceholder style={styles.empty} />}
      ListFooterComponent={error ? <ListFailure onRetry={loadMore} /> : spinner}
      // The failure footer changes the list's length, which would trigger another attempt, and so on forever.
      onEndReached={hasMore && !error ? loadMore : undefined}
      onEndReachedThreshold={0.5}
      refreshControl={
        isWeb ? undefined : (
          <RefreshControl refreshing={isInitializing} onRefresh={reset} tintColor={Colors.White} />
        )
      }
      showsVerticalScrollIndicator={isWeb}
      contentContainerStyle={{ flexGrow: 1, paddingHorizontal: rpx(10), paddingBottom: rpx(80) }}
    />
  );
};

const styles = StyleSheet.create({ empty: { flex: 1 } });
