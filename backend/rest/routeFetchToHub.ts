import { allHandlers } from '@backend/handlers/allHandlers';
import type { Hub } from '@backend/hub/hub';
import { createClipsService } from '@backend/server/clipsService';
import { createPostLinksService, POST_LINKS } from '@backend/server/postLinks/postLinksService';
import { errorResponse } from './refusal';
import { createRouter } from './router';

/** For tests: replaces `fetch`, so that this hub handles the app's requests. */
export const routeFetchToHub = (hub: Hub) => {
  const handleOperation = createRouter(allHandlers, hub, { send: () => {} });
  const handlePostLinks = createPostLinksService(hub);
  const handleClips = createClipsService(hub);
  globalThis.fetch = (input, init) => {
    const url = new URL(String(input), 'http://localhost');
    const request = new Request(url, init);
    if (url.pathname.startsWith(`${POST_LINKS}/`)) return handlePostLinks(request);
    if (url.pathname.startsWith('/clips/')) return handleClips(request).catch(errorResponse);
    return handleOperation(request);
  };
};
