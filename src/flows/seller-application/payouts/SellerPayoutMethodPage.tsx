import { useCallback } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { LinkText } from '@/components/buttons/LinkText';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { Panel } from '@/components/sheets/Panel';
import { SellerSupportLink } from '@/flows/seller-application/SellerSupportLink';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useFetch } from '@/services/async/useFetch';
import { config } from '@/services/environment';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { Balance } from './Balance';

const FinancesNotice = () => {
  const { rpx } = useResponsiveContext();
  const address = `${config.sellerDashboardUrl}/finances`;
  return (
    <View style={{ padding: rpx(14), borderRadius: rpx(12), backgroundColor: Colors.ThroughPurple }}>
      <Typography.Text medium size={rpx(13)}>
        {'To withdraw your available balance, please go to the Finance tab in your Seller Dashboard - '}
        {Platform.OS === 'web' ? (
          <LinkText href={address}>{address}</LinkText>
        ) : (
          <Typography.Text color={Colors.Purple}>{address}</Typography.Text>
        )}
      </Typography.Text>
    </View>
  );
};

const BalanceArea = () => {
  const { rpx } = useResponsiveContext();
  const { userService } = useServiceFactory();
  const userId = useCurrentUserId();
  const [{ result: balance }, refetch] = useFetch(
    useCallback(
      async () => (userId ? userService.userApiControllerGetBalance({ userId }) : undefined),
      [userService, userId],
    ),
  );
  useOnPageReturn(refetch);
  return (
    <View style={[styles.balances, { marginTop: rpx(28), gap: rpx(12) }]}>
      <Balance title="Available balance" amount={balance?.withdrawableBalance} style={styles.column} />
      <Balance
        title="Pending balance"
        amount={balance?.withdrawablePendingBalance}
        style={[styles.column, styles.pending]}
      />
    </View>
  );
};

const SellerPayoutMethodPage = () => {
  const { rpx } = useResponsiveContext();
  usePageViewTracking((events) => events.payoutPageViewed());
  return (
    <Panel
      bar={
        <>
          <Typography.Label align="center" color={Colors.Gray7} mb={rpx(12)}>
            If you have any questions please email <SellerSupportLink />
          </Typography.Label>
          <Button title="Withdraw" disabled />
        </>
      }
    >
      <FinancesNotice />
      <BalanceArea />
    </Panel>
  );
};
export default SellerPayoutMethodPage;

const styles = StyleSheet.create({
  balances: { flexDirection: 'row' },
  column: { flex: 1, alignItems: 'center' },
  pending: { opacity: 0.5 },
});
