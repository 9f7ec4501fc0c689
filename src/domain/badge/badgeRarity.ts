import { BadgeLimit } from '@/domain/enums/badges';
import type { UserBadge } from './UserBadge';

/** Its copies are numbered. */
export const isLimitedBadge = ({ badge }: Pick<UserBadge, 'badge'>) =>
  badge !== undefined && badge.limit !== BadgeLimit.Unlimited;

export const isRareBadge = ({ badge }: Pick<UserBadge, 'badge'>) =>
  isLimitedBadge({ badge }) && (badge?.limitCount ?? Number.POSITIVE_INFINITY) < 25;
