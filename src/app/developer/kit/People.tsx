/*
 * Shows follow buttons in two ways: two fixed samples, and a list of real profiles read from the
 * `profiles` collection. The query hands its snapshots through `map`, which turns them into plain
 * objects with ids, and `usePagination` gathers these in pages of six. The "More" link appears
 * only while the pagination reports further pages.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { map } from 'rxjs';
import { SellerBadge } from '@/appComponents/badges/SellerBadge';
import { FollowButton } from '@/appComponents/follow/FollowButton';
import { WiredFollowButton } from '@/appComponents/follow/WiredFollowButton';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { sleep } from '@/services/async/sleep';
import { cloud, createObservableQuery, snapshotsToDataArrayWithId } from '@/services/cloud';
import { usePagination } from '@/services/paging/usePagination';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';

/**
 * Firestore leaves documents without the ordered field out of the result, so a profile that has no
 * `createdAt` does not appear in this list.
 */
const newestPeople = () =>
  createObservableQuery(
    cloud.firestore().collection<Profile>('profiles').orderBy('createdAt', 'desc'),
    map(({ docs }) => snapshotsToDataArrayWithId(docs)),
  );

/** The buttons in the list really follow the users: another window of the same user updates too. */
const People = () => {
  // The memo keeps one query for the life of the component; without it every render would build a
  // new query and hand that to the pagination. The two sample buttons above the list only wait
  // 1500 ms on a press, and their `isFollowing` is fixed, so they write nothing.
  const people = usePagination(useMemo(newestPeople, []), { pageSize: 6 });
  return (
    <BothStyles>
      <KitGroup title="Follow button">
        <FollowButton isFollowing={false} onPress={() => sleep(1500)} />
        <FollowButton isFollowing onPress={() => sleep(1500)} />
      </KitGroup>
      <KitGroup title="People of the market, newest first">
        <View style={styles.list}>
          {people.data.map((user) => (
            <View key={user.id} style={styles.row}>
              <UserOrNFTAvatar profile={user} size={34} />
              <Typography.Text style={styles.name} numberOfLines={1}>
                {screenNameOrNicknameWithInitial(user)}
                <SellerBadge profile={user} leadingSpace />
              </Typography.Text>
              <WiredFollowButton user={user} scene="settings" />
            </View>
          ))}
          {people.hasMore && <LinkButton title="More" onPress={people.loadMore} />}
        </View>
      </KitGroup>
    </BothStyles>
  );
};
export default People;

/**
 * `name` takes the width left between avatar and button, so a long name is cut to its one line and
 * does not push the button out of the row.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', flexGrow: 1, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1 },
});
