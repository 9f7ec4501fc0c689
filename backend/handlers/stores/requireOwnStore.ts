import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';

/** Returns the store's document; refuses everybody but its seller. */
export const requireOwnStore = (documents: Documents, me: Account | null, storeId: string) => {
  requireUser(me, storeId);
  return documents.get(`stores/${storeId}`) ?? refuse('NOT_FOUND', 'There is no such store.');
};
