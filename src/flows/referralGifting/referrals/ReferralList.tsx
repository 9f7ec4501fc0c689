import { useMemo } from 'react';
import { ActivityIndicator, FlatList } from 'react-native';
import { map } from 'rxjs';
import { Hairline } from '@/components/layout/Hairline';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomSpacer } from '@/components/lists/BottomSpacer';
import { ListFailure } from '@/components/lists/ListFailure';
import { Colors } from '@/components/look/Colors';
import type { UserReferral } from '@/domain/referral/UserReferral';
import { referralSourceOf } from '@/domain/referral/UserReferral';
import { cloud, createObservableQuery, snapshotsToDataArrayWithId } from '@/services/cloud';
import { retryOf } from '@/services/paging/retryOf';
import { usePagination } from '@/services/paging/usePagination';
import { ReferralItem } from './ReferralItem';

const referralsOf = (uid: string) =>
  createObservableQuery(
    cloud
      .firestore()
      .collection('userStats')
      .doc(uid)
      .collection<UserReferral>('userReferrals')
      .orderBy('createdAt', 'desc'),
    map(({ docs }) => snapshotsToDataArrayWithId(docs)),
  );

/** The people whom a user has invited, the latest first. */
export const ReferralList = ({ uid }: { uid: string }) => {
  const { rpx } = useResponsiveContext();
  const referrals = usePagination(
    useMemo(() => referralsOf(uid), [uid]),
    { pageSize: 20 },
  );
  const { data, hasMore, isLoadingMore, error, loadMore } = referrals;
  return (
    <FlatList
      style={{ flex: 1 }}
      data={data}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => (
        <ReferralItem
          invitee={item.presenteeUserProfile}
          time={item.createdAt.toDate()}
          source={referralSourceOf(item)}
        />
      )}
      ItemSeparatorComponent={Hairline}
      onEndReached={error ? undefined : loadMore}
      onEndReachedThreshold={0.3}
      ListFooterComponent={
        <>
          {error ? (
            <ListFailure onRetry={retryOf(referrals)} />
          ) : (
            (hasMore || isLoadingMore) && (
              <ActivityIndicator aria-label="Loading" color={Colors.Gray3} style={{ margin: rpx(16) }} />
            )
          )}
          <BottomSpacer />
        </>
      }
    />
  );
};
