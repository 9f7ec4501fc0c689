import { closeCall } from '@backend/handlers/shows/closeCall';
import type { Hub } from '@backend/hub/hub';
import { onLostStreamer } from './onLostStreamer';

/**
 * In ms. The guest has this time to reload the page or look something up in another app: an ended call doesn't resume.
 */
const TIMEOUT = 20_000;

/** Ends the video call of a guest who stays disconnected, so that the host fills the picture again. */
export const endLostCalls = (hub: Pick<Hub, 'tree' | 'documents' | 'channels'>) =>
  onLostStreamer(hub, 'secondary', TIMEOUT, ({ id }) => closeCall(hub.documents, id));
