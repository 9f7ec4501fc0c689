import { ActivityIndicator, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { Center } from '@/components/layout/Center';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { BadgesShowToggle } from './BadgesShowToggle';
import { UserEarnedBadgeList } from './UserEarnedBadgeList';
import { useNavigateToBadgeDetail } from './useNavigateToBadgeDetail';
import { useUserBadges } from './useUserBadges';

const MyBadges = ({ userId }: { userId: string }) => {
  const { rpx } = useResponsiveContext();
  const { bottom } = useSafeAreaInsets();
  const width = useParentLayout()?.width ?? 0;
  const profile = useCurrentUserProfile();
  const badges = useUserBadges(userId, null);
  const openBadge = useNavigateToBadgeDetail({
    onPageViewed: (events) => events.userMyBadgesDetailPageViewed(),
  });
  if (!badges)
    return (
      <Center style={styles.fill}>
        <ActivityIndicator aria-label="Loading" />
      </Center>
    );
  if (!badges.length)
    return (
      <Typography.Text semiBold size={rpx(12)} color={Colors.Gray2} align="center" margin={rpx(15)}>
        You have not earned any badges right now.
      </Typography.Text>
    );
  return (
    <>
      <BadgesShowToggle
        title="Show Badges on profile"
        value={!profile?.hideBadgeInProfile}
        update={(isShown) =>
          userProfileDoc(userId).update({ hideBadgeInProfile: !isShown }).catch(onErrorAlert)
        }
      />
      <UserEarnedBadgeList
        width={width}
        badges={badges}
        numberOfColumns={3}
        bottomInsets={bottom}
        onBadgePress={(userBadge) => openBadge({ userId, userBadge, scene: 'my_badges' })}
        style={styles.fill}
      />
    </>
  );
};

/** The signed-in user's own badges, and whether others see them. */
const MyBadgesScreenContent = () => {
  usePageViewTracking((events) => events.userMyBadgesPageViewed());
  return (
    <SignedInOnly>
      {(userId) => (
        <LayoutMeasurer>
          <MyBadges userId={userId} />
        </LayoutMeasurer>
      )}
    </SignedInOnly>
  );
};
export default MyBadgesScreenContent;

const styles = StyleSheet.create({ fill: { flex: 1 } });
