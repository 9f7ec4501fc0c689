import type { UserBadge } from '@/domain/badge/UserBadge';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface BadgeShareParams {
  userBadge: UserBadge;
  /** For analytics: where the badge was first opened, such as "my_badges". */
  scene: string;
  onPageViewed?: (events: AnalyticEvents) => void;
}
