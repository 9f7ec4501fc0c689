import { isNotNull } from '@/domain/basics/isNotNull';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

/** What a row shows of an answer: nothing of users whom the viewer has blocked, and each show once. */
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
