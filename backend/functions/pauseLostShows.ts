import type { Hub } from '@backend/hub/hub';
import { readField } from '@/wire/documents';
import { onLostStreamer } from './onLostStreamer';

/** In ms. Delay before the show is paused, so that the host can reload the page without a pause. */
const TIMEOUT = 3000;

/**
 * Pauses the show when the host's app has disconnected, since it can't do that itself any more. When the app is back,
 * it resumes the show.
 */
export const pauseLostShows = (hub: Pick<Hub, 'tree' | 'documents' | 'channels'>) =>
  onLostStreamer(hub, 'primary', TIMEOUT, ({ id, data }) => {
    if (readField(data, 'primary.status.available') === true)
      hub.documents.update(`liveStreams/${id}`, { 'primary.status.available': false });
  });
