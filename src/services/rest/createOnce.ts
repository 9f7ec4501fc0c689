import { type DataWithId, type Query, snapshotsToDataArrayWithId } from '@/services/cloud';
import { sendOnce } from './sendOnce';

interface Creating<Data, Made> {
  /** Finds the new document, and few others. */
  among: Query<Data>;
  create: () => Promise<Made>;
  /** Brings what an earlier try has made up to date, where the key doesn't name all that the request says. */
  update?: (earlier: DataWithId<Data>) => Promise<unknown>;
}

/** `sendOnce` for a request that makes a document and is answered with its id. */
export const createOnce = async <Data, Made>(
  key: string,
  { among, create, update }: Creating<Data, Made>,
) => {
  const { made } = await sendOnce<DataWithId<Data>[], Made | DataWithId<Data>>(key, {
    look: async () => snapshotsToDataArrayWithId((await among.get({ source: 'server' })).docs),
    find: async (before, now) => {
      const known = before.map(({ id }) => id);
      const earlier = now.find(({ id }) => !known.includes(id));
      if (earlier) await update?.(earlier);
      return earlier;
    },
    send: create,
  });
  return made;
};
