import { BehaviorSubject } from 'rxjs';
import { type FollowKind, useFollowerList } from '@/appComponents/follow/useFollowerList';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { BackButton } from '@/components/buttons/BackButton';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { onLogout } from '@/services/session/onLogout';
import { FollowerListing } from './FollowerListing';

/** The search text, shared by both pages. Their back button clears it. */
const searchText = new BehaviorSubject('');
onLogout(() => searchText.next(''));

const FollowList = ({ kind }: { kind: FollowKind }) => {
  const { error, ...followersPagination } = useFollowerList(kind, searchText);
  useOnPageReturn(followersPagination.catchUp);
  return (
    <FollowerListing
      searchText={searchText}
      followersPagination={followersPagination}
      error={error}
      noDataAlertText={`You don’t have ${kind} on Zezozoredaz.`}
      noMoreDataAlertText={`No more ${kind}.`}
    />
  );
};

const FollowerFollowingPage = ({ kind }: { kind: FollowKind }) => {
  usePageViewTracking((events) =>
    kind === 'followers' ? events.userFollowersPageViewed() : events.userFollowingPageViewed(),
  );
  return <SignedInOnly>{() => <FollowList kind={kind} />}</SignedInOnly>;
};

export const createFollowerFollowingPage = (kind: FollowKind) =>
  wrapNavigatorScreen(() => <FollowerFollowingPage kind={kind} />, {
    title: kind === 'followers' ? 'Followers' : 'Following',
    headerLeft: () => <BackButton onGoBack={() => searchText.next('')} style={{ marginLeft: 16 }} />,
  });
