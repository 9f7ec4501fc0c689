/*
 * Lists the user's badges in a section with their number in the title, and opens the details of
 * the badge that is pressed.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { useNavigateToBadgeDetail } from '@/flows/badges/useNavigateToBadgeDetail';
import { useUserBadges } from '@/flows/badges/useUserBadges';
import { WiredUserEarnedBadgeCell } from '@/flows/badges/WiredUserEarnedBadgeCell';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { Section } from './Section';
import { SectionRow } from './SectionRow';

/** Suspends until the badges are known. */
export const MyBadges = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { rpx } = useResponsiveContext();
  const userId = useCurrentUserId();
  const badges = useUserBadges(userId);
  // The callback picks the analytics event for a detail page opened from here.
  const openBadge = useNavigateToBadgeDetail({
    onPageViewed: (events) => events.userMyBadgesDetailPageViewed(),
  });
  // Does nothing without a signed-in user, because the details are opened by the owner's id
  // together with the badge. The cell passes in its badge, so one function serves the whole row.
  const open = (userBadge: UserBadge) => {
    if (userId) openBadge({ userId, userBadge, scene: 'my_badges' });
  };
  // Without badges the title reads "Badges (0)", and `Section` shows its default text in place of
  // the row.
  return (
    <Section title={`Badges (${badges.length})`} empty={!badges.length} style={style}>
      <SectionRow
        data={badges}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <WiredUserEarnedBadgeCell
            userBadge={item}
            cellWidth={rpx(115)}
            cellHeight={rpx(184)}
            badgeNameNumberOfLines={1}
            onPress={open}
          />
        )}
      />
    </Section>
  );
};
