import { isNotNull } from '@/domain/basics/isNotNull';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** Removes duplicates, and the shows of users whom the viewer has blocked. */
export const presentableShows = (
  shows: (CurrentShow | undefined)[],
  blockedUserIdSet?: ReadonlySet<string>,
): CurrentShow[] => {
  const identifiers = new Set<string>();
  return shows.filter(isNotNull).filter((show) => {
    const { identifier, seller } = showInfo(show);
    if (identifiers.has(identifier) || (seller && blockedUserIdSet?.has(seller.id))) return false;
    identifiers.add(identifier);
    return true;
  });
};
