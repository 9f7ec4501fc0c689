import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { map } from 'rxjs';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { TipDirection, TippingOrder } from '@/domain/tips/TippingOrder';
import { useSettingsNavigation } from '@/flows/settings/useSettingsNavigation';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { cloud, createObservableQuery, snapshotsToDataArrayWithId } from '@/services/cloud';
import { usePagination } from '@/services/paging/usePagination';
import { TippingOrderCell } from './TippingOrderCell';

const tipsQuery = (userId: string, type: TipDirection) =>
  createObservableQuery(
    cloud
      .firestore()
      .collection<TippingOrder>('tippingOrders')
      .where(type === 'sent' ? 'tipperId' : 'recipientId', '==', userId)
      .orderBy('createdAt', 'desc'),
    map(({ docs }) => snapshotsToDataArrayWithId(docs)),
  );

const TipList = ({ userId, type }: { userId: string; type: TipDirection }) => {
  const { push } = useSettingsNavigation();
  const tips = usePagination(useMemo(() => tipsQuery(userId, type), [userId, type]));
  return (
    <ColumnScrollPagination
      pagination={tips}
      style={styles.page}
      cellStyle={styles.cell}
      emptyComponent={
        <Typography.Text align="center" color={Colors.Gray7} style={styles.note}>
          Nothing here yet
        </Typography.Text>
      }
      render={(order) => (
        <TippingOrderCell
          order={order}
          type={type}
          onPress={() => push('_tipJarOrderDetail', { order, type })}
        />
      )}
    />
  );
};

const TipJarOrderHistory = ({ type }: { type: TipDirection }) => {
  usePageViewTracking((events) =>
    type === 'sent' ? events.userTipsSentPageViewed() : events.tipsReceivedPageViewed(),
  );
  return <SignedInOnly>{(userId) => <TipList userId={userId} type={type} />}</SignedInOnly>;
};
export default TipJarOrderHistory;

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.LayoutBG },
  cell: { marginBottom: StyleSheet.hairlineWidth },
  note: { marginTop: 60 },
});
