import { memorize } from '@/services/observables/memorize';
import { existsForMe$ } from './existsForMe$';
import { followingDoc } from './followingDoc';

/** Whether the signed-in user follows the user `uid`. True for the signed-in user's own id. */
export const isFollowing$ = memorize((uid: string) =>
  existsForMe$((me) => me === uid || followingDoc(me, uid)),
);
