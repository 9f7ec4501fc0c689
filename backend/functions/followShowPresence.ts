import { setWatching } from '@backend/handlers/shows/audience';
import type { Hub } from '@backend/hub/hub';

/** One period in which a window showed a live show. */
interface Entry {
  uid?: string;
  startedAt?: number;
  leftAt?: number;
  disconnected_at?: number;
}
const isOpen = (entry: Entry) => Boolean(entry.startedAt && !entry.leftAt && !entry.disconnected_at);

/**
 * Marks a show's viewers as watching or gone, based on the presence entries of their windows: a killed window can't
 * report that it leaves.
 */
export const followShowPresence = ({ tree, documents }: Pick<Hub, 'tree' | 'documents'>) => {
  const check = (show: string, uid: string) => {
    const entries: Entry[] = Object.values(tree.read(`liveStreamViewers/${show}`) ?? {});
    const isHere = entries.some((entry) => entry.uid === uid && isOpen(entry));
    const viewer = documents.get(`liveStreams/${show}/viewers/${uid}`);
    if (viewer && viewer.isWatching !== isHere) setWatching(documents, show, uid, isHere);
  };

  // After a restart nobody is connected yet, but viewers can still be stored as watching.
  for (const { id } of documents.list('liveStreams'))
    for (const viewer of documents.list(`liveStreams/${id}/viewers`)) check(id, viewer.id);

  tree.writes$.subscribe((path) => {
    const [collection, show, key] = path.split('/').filter(Boolean);
    if (collection !== 'liveStreamViewers' || !show || !key) return;
    const { uid } = (tree.read(`liveStreamViewers/${show}/${key}`) ?? {}) as Entry;
    if (uid) check(show, uid);
  });
};
