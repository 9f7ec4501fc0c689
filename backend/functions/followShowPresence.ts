import { setWatching } from '@backend/handlers/audience';
import type { Hub } from '@backend/hub/hub';
import { readField } from '@/services/cloud/local/documents';

/** One stretch in which a window showed a live show. */
interface Entry {
  uid?: string;
  deviceId?: string;
  startedAt?: number;
  leftAt?: number;
  disconnected_at?: number;
}
const isOpen = (entry: Entry) => Boolean(entry.startedAt && !entry.leftAt && !entry.disconnected_at);

/** Windows that are killed say no goodbye: their viewers leave the list, and their hosts' shows pause. */
export const followShowPresence = ({ tree, documents }: Pick<Hub, 'tree' | 'documents'>) => {
  const entriesOf = (show: string) =>
    Object.values((tree.read(`liveStreamViewers/${show}`) ?? {}) as Record<string, Entry>);

  const check = (show: string, uid: string) => {
    const entries = entriesOf(show).filter((entry) => entry.uid === uid);
    const viewer = documents.get(`liveStreams/${show}/viewers/${uid}`);
    const isHere = entries.some(isOpen);
    if (viewer && viewer.isWatching !== isHere) setWatching(documents, show, uid, isHere);

    const liveStream = documents.get(`liveStreams/${show}`);
    if (readField(liveStream, 'primary.userId') !== uid) return;
    const device = readField(liveStream, 'primary.device');
    const fromCamera = entries
      .filter(({ deviceId }) => deviceId === device)
      .sort((one, other) => (one.startedAt ?? 0) - (other.startedAt ?? 0));
    const last = fromCamera.at(-1);
    const isCut = last?.disconnected_at && !last.leftAt && !fromCamera.some(isOpen);
    if (isCut && readField(liveStream, 'primary.status.available') === true)
      documents.update(`liveStreams/${show}`, { 'primary.status.available': false });
  };

  // Nobody is connected to a market that has just been started again.
  for (const { id } of documents.list('liveStreams'))
    for (const viewer of documents.list(`liveStreams/${id}/viewers`)) check(id, viewer.id);

  return tree.writes$.subscribe((path) => {
    const [collection, show, key] = path.split('/').filter(Boolean);
    if (collection !== 'liveStreamViewers' || !show || !key) return;
    const { uid } = (tree.read(`liveStreamViewers/${show}/${key}`) ?? {}) as Entry;
    if (uid) check(show, uid);
  });
};
