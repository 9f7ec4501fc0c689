import { of } from 'rxjs';
import type { UserBadge } from '@/domain/badge/UserBadge';
import { collectionDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { userBadgesQuery } from './userBadgesQuery';

/** All badges that a user has earned, live. Until they are loaded, returns `initial`, or suspends if it is missing. */
export const useUserBadges = <Initial extends UserBadge[] | null | undefined = undefined>(
  userId: string | null | undefined,
  initial?: Initial,
) =>
  useObservable(
    () => (userId ? collectionDataWithId(userBadgesQuery(userId)) : of<UserBadge[]>([])),
    userId ? `user:${userId}:badges` : 'user_no_badges',
    initial,
  );
