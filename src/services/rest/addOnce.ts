import { type DataWithId, type Query, snapshotsToDataArrayWithId } from '@/services/cloud';
import { sendOnce } from './sendOnce';

/**
 * `sendOnce` for a request that adds one document to those that `query` finds. No page may listen to the same query:
 * Firebase would then return the listener's last result, which may lack the new document. If requests with the same key
 * can differ, `update` must apply the new request to the document that an earlier attempt has added.
 */
export const addOnce = <Data, Made>(
  key: string,
  query: Query<Data>,
  send: () => Promise<Made>,
  update?: (earlier: DataWithId<Data>) => Promise<unknown>,
) =>
  sendOnce<DataWithId<Data>[], Made | DataWithId<Data>>(key, {
    look: async () => snapshotsToDataArrayWithId((await query.get({ source: 'server' })).docs),
    find: async (before, now) => {
      const known = before.map(({ id }) => id);
      const earlier = now.find(({ id }) => !known.includes(id));
      if (earlier) await update?.(earlier);
      return earlier;
    },
    send,
  });
