import type { Hub } from '@backend/hub/hub';
import { readField } from '@/wire/documents';
import { onLostStreamer } from './onLostStreamer';

/** Long enough to load the page again. */
const PATIENCE = 3000;

/** A host whose app is away pauses the show from there; one whose app is gone can't. The app goes on when it is back. */
export const pauseLostShows = (hub: Pick<Hub, 'tree' | 'documents' | 'channels'>) =>
  onLostStreamer(hub, 'primary', PATIENCE, ({ id, data }) => {
    if (readField(data, 'primary.status.available') === true)
      hub.documents.update(`liveStreams/${id}`, { 'primary.status.available': false });
  });
