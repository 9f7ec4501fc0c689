import type { Hub } from '@backend/hub/hub';
import { onLostDevice } from './onLostDevice';

/** Long enough to load the page again. */
const PATIENCE = 3000;

/** A host whose app is away pauses the show from there; one whose app is gone can't. The app goes on when it is back. */
export const pauseLostShows = (hub: Pick<Hub, 'tree' | 'documents'>) => {
  const { documents } = hub;
  onLostDevice(hub, PATIENCE, (uid, device) => {
    const lost = documents.list('liveStreams', {
      where: [
        ['primary.userId', '==', uid],
        ['primary.device', '==', device],
        ['primary.status.available', '==', true],
      ],
    });
    for (const { id } of lost) documents.update(`liveStreams/${id}`, { 'primary.status.available': false });
  });
};
