import type { Query } from '@/services/cloud';
import { sendOnce } from './sendOnce';

/**
 * `sendOnce` for a payment that adds one document to those that `query` finds. Says whether an earlier try had gone
 * through, so that this one has charged nothing. The page that tells so calls `onSeen`: until then, the answer counts as
 * lost.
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
