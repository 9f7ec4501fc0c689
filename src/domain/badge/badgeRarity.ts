import { BadgeLimit } from '@/domain/enums/badges';
import type { UserBadge } from './UserBadge';

/** Whether the number of copies is limited. Screens then show the edition number. */
export const isLimitedBadge = ({ badge }: Pick<UserBadge, 'badge'>) =>
  !!badge && badge.limit !== BadgeLimit.Unlimited;

export const isRareBadge = ({ badge }: Pick<UserBadge, 'badge'>) =>
  isLimitedBadge({ badge }) && (badge?.limitCount ?? Number.POSITIVE_INFINITY) < 25;
