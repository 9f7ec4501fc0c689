import type { Query } from '@/services/cloud';
import { sendOnce } from './sendOnce';

/**
 * `sendOnce` for a payment that adds one document to those that `query` finds. Says whether an earlier try had gone
 * through, so that this one has charged nothing.
 */
export const payOnce = async (
  key: `${string}/${string}`,
  query: Query<unknown>,
  send: () => Promise<unknown>,
  checkNew?: () => Promise<unknown>,
) => {
  const { isFromEarlierTry } = await sendOnce<string[], unknown>(key, {
    look: async () => (await query.get({ source: 'server' })).docs.map(({ id }) => id),
    find: (before, now) => now.find((id) => !before.includes(id)),
    send,
    checkNew,
    isPayment: true,
  });
  return isFromEarlierTry;
};
