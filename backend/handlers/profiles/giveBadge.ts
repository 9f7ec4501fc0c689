import type { Documents } from '@backend/market';
import type { StoreBadge } from '@/domain/badge/StoreBadge';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { newId } from '@/wire/paths';
import type { Timestamp } from '@/wire/values';

/** Stores a copy of the badge in the user's profile, with its edition number. */
export const giveBadge = (
  documents: Documents,
  { id: badgeId, storeId, name, description, url, limit, limitCount, assignedCount = 0 }: StoreBadge,
  userId: string,
  earnedAt: Timestamp,
): UserBadge => {
  const editionNo = assignedCount + 1;
  const store = { name: String(documents.get(`stores/${storeId}`)?.name ?? '') };
  const earned = {
    badgeId,
    storeId,
    badge: { name, description, url, storeId, store, limit, limitCount },
    editionNo,
    earnedAt,
  };
  const id = newId();
  documents.set(`profiles/${userId}/badges/${id}`, earned);
  documents.update(`badges/${badgeId}`, { assignedCount: editionNo });
  return { id, ...earned };
};
