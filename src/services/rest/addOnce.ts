import { type DataWithId, type Query, snapshotsToDataArrayWithId } from '@/services/cloud';
import { sendOnce } from './sendOnce';

/**
 * The key of the request that has added each document, as far as this window knows. A request whose response was lost
 * could otherwise mistake the document of a later request for its own.
 */
const keys = new Map<unknown, string>();

/**
 * `sendOnce` for a request that adds one document to those that `query` finds. No page may listen to the same query:
 * Firebase would then return the listener's last result, which may lack the new document. If requests with the same key
 * can differ, `update` must apply the new request to the document that an earlier attempt has added.
 */
export const addOnce = async <Data, Made>(
  key: string,
  query: Query<Data>,
  send: () => Promise<Made>,
  update?: (earlier: DataWithId<Data>) => Promise<unknown>,
) => {
  const result = await sendOnce<DataWithId<Data>[], Made | DataWithId<Data>>(key, {
    look: async () => snapshotsToDataArrayWithId((await query.get({ source: 'server' })).docs),
    find: async (before, now) => {
      const known = before.map(({ id }) => id);
      const earlier = now.find(({ id }) => !known.includes(id) && (keys.get(id) ?? key) === key);
      if (earlier) await update?.(earlier);
      return earlier;
    },
    send,
  });
  const { made } = result;
  if (made instanceof Object && 'id' in made) keys.set(made.id, key);
  return result;
};
