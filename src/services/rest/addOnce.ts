import type { Query } from '@/services/cloud';
import { sendOnce } from './sendOnce';

/** `sendOnce` for a request that adds one document to those that `query` finds. Says whether an earlier try has added it. */
export const addOnce = async <Data>(key: string, query: Query<Data>, send: () => Promise<unknown>) => {
  const { isFromEarlierTry } = await sendOnce(key, {
    look: async () => (await query.get({ source: 'server' })).size,
    find: (before, now) => now > before || undefined,
    send: async () => {
      await send();
      return true;
    },
  });
  return isFromEarlierTry;
};
