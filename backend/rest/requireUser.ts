import type { Account } from '@backend/market';
import { refuse } from './refusal';

/** Who asks; with a `userId` only that user. */
export const requireUser = (me: Account | null, userId?: string): Account => {
  if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
  if (userId !== undefined && me.uid !== userId)
    return refuse('PERMISSION_DENIED', 'You can only do this for yourself.');
  return me;
};
