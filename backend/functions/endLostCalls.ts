import { closeCall } from '@backend/handlers/shows/closeCall';
import type { Hub } from '@backend/hub/hub';
import { onLostStreamer } from './onLostStreamer';

/** Time to load the page again, or to look something up elsewhere: a call that has ended doesn't go on by itself. */
const PATIENCE = 20_000;

/** A guest who stays away gives the host the whole picture back. */
export const endLostCalls = (hub: Pick<Hub, 'tree' | 'documents' | 'channels'>) =>
  onLostStreamer(hub, 'secondary', PATIENCE, ({ id }) => closeCall(hub.documents, id));
