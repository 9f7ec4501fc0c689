import { memorize } from '@/services/observables/memorize';
import { followingDoc } from './followingDoc';
import { isMine$ } from './isMine$';

/** Whether the signed-in user follows the user `uid`. True for the signed-in user's own id. */
export const isFollowing$ = memorize((uid: string) => isMine$((me) => me === uid || followingDoc(me, uid)));
