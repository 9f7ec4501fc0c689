import type { Timestamp } from '@/domain/basics/Timestamp';
import type { BadgeLimit } from '@/domain/enums/badges';

/** A store's badge that a viewer has earned in a show: `profiles/{userId}/badges/{id}`. */
export interface UserBadge {
  id: string;
  badgeId: string;
  /** Also the seller's user id. */
  storeId: string;
  /** The badge as it was when the store gave it away. */
  badge?: {
    name: string;
    description?: string;
    url: string;
    storeId: string;
    store: { name: string };
    limit: BadgeLimit;
    limitCount?: number;
  };
  editionNo?: number;
  earnedAt?: Timestamp;
}
