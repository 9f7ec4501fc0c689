import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';

export const kesClipHandlers: Handlers = {
  /** Nothing to copy: this market reads clips where their media service keeps them. */
  storeApiControllerSyncKesClip: ({ me }) => {
    requireUser(me);
  },
};
