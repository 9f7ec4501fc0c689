import { of } from 'rxjs';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { userBadgesQuery } from './userBadgesQuery';

/** All badges that somebody has earned, live; `initial` until they are known, or a suspension without one. */
export const useUserBadges = <Initial extends UserBadge[] | null | undefined = undefined>(
  userId: string | null | undefined,
  initial?: Initial,
) =>
  useObservable(
    () => (userId ? collectionDataWithId(userBadgesQuery(userId)) : of<UserBadge[]>([])),
    userId ? `user:${userId}:badges` : 'user_no_badges',
    initial,
  );
