/*
 * Takes the values of a badge's status from the API's enum, so domain code can import them without
 * the wire names.
 */
import { BadgeStatus as WireBadgeStatus } from '@/api/enums/badges';
import type { WordOf } from '@/api/enums/WordOf';

export { BadgeLimit } from '@/api/enums/badges';

export const BadgeStatus = {
  DRAFT: WireBadgeStatus.Draft,
  PENDING: WireBadgeStatus.Pending,
  APPROVED: WireBadgeStatus.Approved,
  EDIT_REQUIRE: WireBadgeStatus.EditRequire,
} as const;
export type BadgeStatus = WordOf<typeof BadgeStatus>;
