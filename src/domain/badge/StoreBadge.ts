import type { BadgeLimit, BadgeStatus } from '@/domain/enums/badges';

/** A badge that a store has designed for its viewers: `badges/{id}`. */
export interface StoreBadge {
  id: string;
  /** Also the seller's user id. */
  storeId: string;
  status: BadgeStatus;
  name: string;
  description?: string;
  url: string;
  limit: BadgeLimit;
  /** How many users can have the badge; missing if there is no limit. */
  limitCount?: number;
  /** How many users have the badge. */
  assignedCount?: number;
}
