import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackButton } from '@/components/buttons/BackButton';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useIsInBottomSheet } from '@/components/navigation/useIsInBottomSheet';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import type { BadgeParamList } from './BadgeParamList';
import { UserEarnedBadgesContent } from './UserEarnedBadgesContent';
import { useNavigateToBadgeDetail } from './useNavigateToBadgeDetail';

/** All badges of a profile, as they were when the page was opened. */
const UserEarnedBadgesPageContent = ({ profile, badges }: BadgeParamList['_userEarnedBadges']) => {
  const isInSheet = useIsInBottomSheet();
  const { top, bottom } = useSafeAreaInsets();
  const isDark = useIsDarkMode();
  const width = useParentLayout()?.width ?? 0;
  usePageViewTracking((events) => events.userProfilePageUserEarnedBadgesPageViewed());
  const openBadge = useNavigateToBadgeDetail({
    onPageViewed: (events) => events.userProfilePageUserEarnedBadgeDetailPageViewed(),
  });
  return (
    <View style={[styles.page, { paddingTop: isInSheet ? 0 : top }]}>
      <UserEarnedBadgesContent
        profile={profile}
        badges={badges}
        containerWidth={width}
        numberOfColumns={3}
        bottomInsets={bottom}
        onBadgePress={(userBadge) =>
          openBadge({ userId: profile.id, userBadge, scene: 'user_profile_all_badges' })
        }
      />
      <BackButton fill={isDark ? 'white' : 'black'} style={[styles.back, { top: isInSheet ? 0 : top }]} />
    </View>
  );
};
export default UserEarnedBadgesPageContent;

const styles = StyleSheet.create({ page: { flex: 1 }, back: { position: 'absolute', left: 6, margin: 4 } });
