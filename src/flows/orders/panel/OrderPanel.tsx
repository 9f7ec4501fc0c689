import { Suspense, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { Center } from '@/components/layout/Center';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { Colors } from '@/components/look/Colors';
import { useIsAsideLayout } from '@/components/modals/useIsAsideLayout';
import { lazy } from '@/components/navigation/lazy';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { OrderMode, RichOrderItem } from '@/domain/order/Order';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { AsyncPaginationState } from '@/services/paging/PaginationState';
import { OrderList } from './OrderList';

const WiredOrderDetailPanel = lazy(() => import('./WiredOrderDetailPanel'));

/** A window must be wider than this for an order to stand beside the list. */
const SPLIT_WIDTH = 600;

const Loading = () => (
  <Center style={styles.loading}>
    <ActivityIndicator aria-label="Loading" color={Colors.White} />
  </Center>
);

interface OrderPanelProps {
  pagination: AsyncPaginationState<RichOrderItem>;
  mode: OrderMode;
  onPageViewed?: (events: AnalyticEvents, page: 'orderDetail') => void;
}

const OwnOrders = ({ uid, pagination, mode, onPageViewed }: OrderPanelProps & { uid: string }) => {
  const navigation = useAppModalNavigation();
  const { width } = useWindowDimensions();
  const isSplit = !useIsAsideLayout() && width > SPLIT_WIDTH;
  const [openedIds, setOpenedIds] = useState<string[]>([]);
  const selectedId = openedIds.at(-1);
  const [first] = pagination.data;
  if (isSplit && !selectedId && first) setOpenedIds([first.id]);
  const open = usePersistFn(({ id: orderId }: RichOrderItem) => {
    setOpenedIds([...openedIds.filter((id) => id !== orderId), orderId]);
    if (isSplit) return;
    navigation.navigate('ordersFlow', {
      screen: 'orderDetail',
      params: { orderId, onPageViewed: (events) => onPageViewed?.(events, 'orderDetail') },
    });
  });
  const shownId = isSplit ? selectedId : undefined;
  // A third of the width, or more if that would cut off the names.
  const beside = { width: '33%', minWidth: Math.min(360, width * 0.46) } as const;
  return (
    <View style={styles.panel}>
      <View style={shownId || (isSplit && pagination.isFirstLoad) ? beside : styles.whole}>
        <OrderList
          pagination={pagination}
          mode={mode}
          selectedOrderId={shownId}
          openedOrderIds={openedIds}
          onOrderItemPress={open}
        />
      </View>
      {shownId && (
        <View style={styles.pane}>
          <UserInterfaceIdiomProvider name="order" userInterfaceStyle="light">
            <Suspense fallback={<Loading />}>
              <WiredOrderDetailPanel key={shownId} uid={uid} orderId={shownId} mode={mode} />
            </Suspense>
          </UserInterfaceIdiomProvider>
        </View>
      )}
    </View>
  );
};

/** A list of orders. A wide window shows the selected one beside it; otherwise a row opens the order's page. */
export const OrderPanel = (props: OrderPanelProps) => (
  <SignedInOnly>{(uid) => <OwnOrders uid={uid} {...props} />}</SignedInOnly>
);

const styles = StyleSheet.create({
  panel: { flex: 1, flexDirection: 'row' },
  whole: { flex: 1 },
  pane: {
    flex: 1,
    margin: 10,
    marginLeft: 0,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: Colors.White,
  },
  loading: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
