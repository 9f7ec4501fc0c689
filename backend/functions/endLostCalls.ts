import { closeCall } from '@backend/handlers/shows/closeCall';
import type { Hub } from '@backend/hub/hub';
import { onLostDevice } from './onLostDevice';

/** Longer than a host's: a paused show goes on by itself, but a guest would have to be called again. */
const PATIENCE = 10_000;

/** A guest who stays away gives the host the whole picture back. */
export const endLostCalls = (hub: Pick<Hub, 'tree' | 'documents'>) => {
  const { documents } = hub;
  onLostDevice(hub, PATIENCE, (uid, device) => {
    const left = documents.list('liveStreams', {
      where: [
        ['secondary.userId', '==', uid],
        ['secondary.device', '==', device],
      ],
    });
    for (const { id } of left) closeCall(documents, id);
  });
};
