import type { Hub } from '@backend/hub/hub';

/** Long enough to load the page again. */
const PATIENCE = 3000;

/** A host whose app is away pauses the show from there; one whose app is gone can't. The app goes on when it is back. */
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

  const checkLater = (path: string) => {
    const [collection, uid, , device] = path.split('/').filter(Boolean);
    if (collection === 'status' && uid && device) setTimeout(check, PATIENCE, uid, device).unref();
  };

  // Nobody is connected to a market that has just been started again.
  for (const [uid, { devices }] of Object.entries(tree.read('status') ?? {}))
    for (const device of Object.keys(devices ?? {})) checkLater(`status/${uid}/devices/${device}`);

  tree.writes$.subscribe(checkLater);
};
