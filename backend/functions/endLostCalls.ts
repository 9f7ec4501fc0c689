import { closeCall } from '@backend/handlers/shows/closeCall';
import type { Hub } from '@backend/hub/hub';
import { onLostDevice } from './onLostDevice';

/** Time to load the page again, or to look something up elsewhere: a call that has ended doesn't go on by itself. */
const PATIENCE = 20_000;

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
