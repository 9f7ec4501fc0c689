import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { filter, skip } from 'rxjs';
import { useOrderListAsyncPagination } from '@/appComponents/orders/useOrderListAsyncPagination';
import { useStoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { OrderPanel } from '@/flows/orders/panel/OrderPanel';
import { StatItem } from '@/flows/ownPage/sections/StatItem';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { type SellerMetric, useSellerMetrics } from './useSellerMetrics';

const debug = makeDebug('storefront:orders', isDebugEnabled('storeFront'));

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

/** What the seller has sold. Orders count as seen once the list has come. */
const StorefrontOrdersTabContent = () => {
  const { resetNewOrderCount, refetchNewOrderCount } = useStoreFrontContext() ?? {};
  const sellerMetric = useSellerMetrics();
  const pagination = useOrderListAsyncPagination({
    mode: 'sold',
    sellerId: useCurrentUserId(),
    origin: 'storefront/orders',
    onRefreshed: resetNewOrderCount,
  });
  const isFocused$ = useIsPageFocused$();
  useEffect(() => {
    const returns = isFocused$.pipe(skip(1), filter(Boolean)).subscribe(() => {
      debug('refresh new order count...  ');
      refetchNewOrderCount?.().catch(onErrorIgnore);
    });
    return () => returns.unsubscribe();
  }, [isFocused$, refetchNewOrderCount]);
  return (
    <View style={styles.page}>
      <OrderStat sellerMetric={sellerMetric} />
      <OrderPanel pagination={pagination} mode="seller" />
    </View>
  );
};
export default StorefrontOrdersTabContent;

const styles = StyleSheet.create({ page: { flex: 1 }, figures: { flexDirection: 'row' } });
