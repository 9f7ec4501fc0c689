import type { ProfileStackParamList } from '@/components/navigation/routes';
import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Profile } from '@/domain/profile/Profile';
import type { ShowCaseActionParamList } from '@/flows/showcase/context/ShowCaseActionParamList';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface BadgeDetailParams {
  userId: string;
  userBadge: UserBadge;
  /** Where the badge was pressed. */
  scene: string;
  onPageViewed?: (events: AnalyticEvents) => void;
  onBackButtonPress?: () => void;
}

/** The screens of a profile's own stack, those of buying and of promo codes among them. */
export type ProfileParamList = ProfileStackParamList &
  ShowCaseActionParamList & {
    _userEarnedBadges: { profile: Profile; badges: UserBadge[] };
    _badgeDetail: BadgeDetailParams;
  };
