import type { Query } from '@/services/cloud';
import { sendOnce } from './sendOnce';

/**
 * `sendOnce` for a payment that adds one document to those that `query` finds. `isFromEarlierTry` in the result means
 * that an earlier attempt had succeeded, and this one has charged nothing. The result page must call `onSeen`: until
 * then, the response counts as lost.
 */
export const payOnce = (
  key: `${string}/${string}`,
  query: Query<unknown>,
  send: () => Promise<unknown>,
  checkNew?: () => Promise<unknown>,
) =>
  sendOnce<string[], unknown>(key, {
    look: async () => (await query.get({ source: 'server' })).docs.map(({ id }) => id),
    find: (before, now) => now.find((id) => !before.includes(id)),
    send,
    checkNew,
    isPayment: true,
  });
