import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';

export const kesClipHandlers: Handlers = {
  /** Nothing to copy: the local backend reads clips directly from the service that stores them. */
  storeApiControllerSyncKesClip: ({ me }) => {
    requireUser(me);
  },
};
