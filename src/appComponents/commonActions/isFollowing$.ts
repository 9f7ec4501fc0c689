import { memorize } from '@/services/observables/memorize';
import { followingDoc } from './followingDoc';
import { isMine$ } from './isMine$';

/** Whether the signed-in user follows this one. Everybody counts as a follower of their own. */
export const isFollowing$ = memorize((uid: string) => isMine$((me) => me === uid || followingDoc(me, uid)));
