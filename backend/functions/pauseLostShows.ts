import type { Hub } from '@backend/hub/hub';

/** Long enough to load the page again. */
const PATIENCE = 3000;

/** A host whose app is away pauses the show from there; one whose app is gone can't. */
export const pauseLostShows = ({ tree, documents }: Pick<Hub, 'tree' | 'documents'>) => {
  const check = (uid: string, device: string) => {
    const sessions: { state?: string }[] = Object.values(tree.read(`status/${uid}/devices/${device}`) ?? {});
    if (sessions.some(({ state }) => state === 'online')) return;
    const lost = documents.list('liveStreams', {
      where: [
        ['primary.userId', '==', uid],
        ['primary.device', '==', device],
        ['primary.status.available', '==', true],
      ],
    });
    for (const { id } of lost) documents.update(`liveStreams/${id}`, { 'primary.status.available': false });
  };

  tree.writes$.subscribe((path) => {
    const [collection, uid, , device] = path.split('/').filter(Boolean);
    if (collection === 'status' && uid && device) setTimeout(check, PATIENCE, uid, device).unref();
  });
};
