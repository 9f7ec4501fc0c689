/*
 * Shows the user's followers, or those the user follows, in a row that loads page by page. The
 * list hook supplies the users and the loading state, while the totals in the title come from the
 * user's stats, since the loaded pages may hold fewer.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useFollowerList } from '@/appComponents/follow/useFollowerList';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ListFailure } from '@/components/lists/ListFailure';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { useWatchValue } from '@/services/async/useWatchValue';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useStableRef } from '@/services/observables/useStableRef';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useUserStats } from '@/services/session/useUserStats';
import { FollowerItem } from './FollowerItem';
import { Section } from './Section';
import { SectionRow } from './SectionRow';

interface MyFollowsProps {
  type: 'followers' | 'followings';
  style?: StyleProp<ViewStyle>;
}

/** The title has the total number of users. The row loads more of them as it is scrolled. */
export const MyFollows = ({ type, style }: MyFollowsProps) => {
  const { rpx } = useResponsiveContext();
  const isVisitor = !useCurrentUserId();
  // There is no search field here; the subject is there because `useFollowerList` takes one. It is
  // created once and completed when the component unmounts.
  const searchText = useStableRef(() => new BehaviorSubject(''));
  useEffect(() => () => searchText.complete(), [searchText]);
  const { data, isInitializing, hasMore, loadMore, reset, catchUp, error } = useFollowerList(
    type,
    searchText,
  );
  useOnPageReturn(catchUp);
  // Both totals read 0 until the stats are there.
  const { followerCount = 0, followingCount = 0 } = useUserStats() ?? {};
  // Alerts only if users are already on display. With an empty list the section itself shows the
  // failure, and an alert would repeat it.
  useWatchValue(error, (_, failure) => {
    if (failure && data.length) onErrorAlert(failure);
  });
  // No users alone doesn't make the section empty: while `hasMore` is true and nothing has failed,
  // a later page may still bring some. After a failure the empty section offers a retry through
  // `reset`.
  return (
    <Section
      title={type === 'followers' ? `Followers (${followerCount})` : `Following (${followingCount})`}
      loading={isInitializing}
      empty={!data.length && (!hasMore || Boolean(error))}
      emptyText={error ? <ListFailure onRetry={reset} style={styles.failure} /> : undefined}
      minHeight={isVisitor ? undefined : rpx(77)}
      style={style}
    >
      <SectionRow
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <FollowerItem user={item} />}
        onEndReached={hasMore ? loadMore : undefined}
      />
    </Section>
  );
};

const styles = StyleSheet.create({ failure: { margin: 0, alignItems: 'flex-start' } });
