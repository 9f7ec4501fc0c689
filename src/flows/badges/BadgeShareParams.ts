import type { UserBadge } from '@/domain/badge/UserBadge';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface BadgeShareParams {
  userBadge: UserBadge;
  /** Where the badge was first pressed. */
  scene: string;
  onPageViewed?: (events: AnalyticEvents) => void;
}
