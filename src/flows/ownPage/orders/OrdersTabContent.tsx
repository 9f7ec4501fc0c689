import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subject } from 'rxjs';
import { useOrderListAsyncPagination } from '@/appComponents/orders/useOrderListAsyncPagination';
import { useStoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { OrderPanel } from '@/flows/orders/panel/OrderPanel';
import { StatItem } from '@/flows/ownPage/sections/StatItem';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useWatchValue } from '@/services/async/useWatchValue';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { type SellerMetric, useSellerMetrics } from './useSellerMetrics';

const OrderStat = ({ sellerMetric }: { sellerMetric: SellerMetric | null }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={[styles.figures, { gap: rpx(3), margin: rpx(10), marginBottom: rpx(4) }]}>
      <StatItem title="SHIPPING SPEED" num={sellerMetric?.shippingSpeed || '--'} />
      <StatItem title="NEW ORDERS" num={useStoreFrontContext()?.newOrderCount ?? 0} />
      <StatItem title="TOTAL REVENUE" num={sellerMetric?.revenue ?? '--'} />
    </View>
  );
};

/** The seller's orders. New ones count as seen once the list has been opened, pulled down to refresh, or left. */
const StorefrontOrdersTabContent = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { resetNewOrderCount, checkNewOrder } = useStoreFrontContext() ?? {};
  const settled$ = useStableRef(() => new Subject<'loaded' | 'failed'>());
  const sellerMetric = useSellerMetrics(settled$);
  /** Whether the list has refreshed itself since orders last counted as seen. If not, it doesn't show the new ones. */
  const hasCaughtUp = useRef(false);
  const onRefreshed = usePersistFn(() => {
    // The list may refresh itself while nobody is looking: that doesn't make new orders count as seen.
    hasCaughtUp.current = !pagination.isInitializing;
    void (hasCaughtUp.current ? checkNewOrder : resetNewOrderCount)?.();
    settled$.next('loaded');
  });
  const pagination = useOrderListAsyncPagination({
    mode: 'sold',
    sellerId: useCurrentUserId(),
    origin: 'storefront/orders',
    onRefreshed,
  });
  const onLeave = usePersistFn(() => {
    if (hasCaughtUp.current) void resetNewOrderCount?.();
    hasCaughtUp.current = false;
  });
  useEffect(() => navigation.addListener('blur', onLeave), [navigation, onLeave]);
  useWatchValue(pagination.error, (_, error) => error !== undefined && settled$.next('failed'));
  return (
    <View style={styles.page}>
      <OrderStat sellerMetric={sellerMetric} />
      <OrderPanel pagination={pagination} mode="seller" />
    </View>
  );
};
export default StorefrontOrdersTabContent;

const styles = StyleSheet.create({ page: { flex: 1 }, figures: { flexDirection: 'row' } });
