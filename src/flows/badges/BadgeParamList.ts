import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Profile } from '@/domain/profile/Profile';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface BadgeDetailParams {
  userId: string;
  userBadge: UserBadge;
  /** For analytics: where the badge was opened, such as "my_badges". */
  scene: string;
  onPageViewed?: (events: AnalyticEvents) => void;
  onBackButtonPress?: () => void;
}

/** The pages that show a user's badges. Several navigators have them. */
export type BadgeParamList = {
  _userEarnedBadges: { profile: Profile; badges: UserBadge[] };
  _badgeDetail: BadgeDetailParams;
};
