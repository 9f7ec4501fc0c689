import type { Account } from '@backend/market';
import { refuse } from './refusal';

/** Returns the signed-in caller, or refuses. With `userId`, refuses every other user too. */
export const requireUser = (me: Account | null, userId?: string): Account => {
  if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
  if (userId !== undefined && me.uid !== userId)
    return refuse('PERMISSION_DENIED', 'You can only do this for yourself.');
  return me;
};
