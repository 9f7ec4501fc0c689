import { allHandlers } from '@backend/handlers/allHandlers';
import type { Hub } from '@backend/hub/hub';
import { createClipsService } from '@backend/server/clipsService';
import { createPostLinksService, POST_LINKS } from '@backend/server/postLinks/postLinksService';
import { errorResponse } from './refusal';
import { createRouter } from './router';

/** For tests: replaces `fetch`, so that this hub handles the app's requests. */
export const answerFetch = (hub: Hub) => {
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const answerPostLinks = createPostLinksService(hub);
  const answerClips = createClipsService(hub);
  globalThis.fetch = (input, init) => {
    const url = new URL(String(input), 'http://localhost');
    const request = new Request(url, init);
    if (url.pathname.startsWith(`${POST_LINKS}/`)) return answerPostLinks(request);
    if (url.pathname.startsWith('/clips/')) return answerClips(request).catch(errorResponse);
    return answer(request);
  };
};
