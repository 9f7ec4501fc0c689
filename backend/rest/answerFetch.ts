import { allHandlers } from '@backend/handlers/allHandlers';
import type { Hub } from '@backend/hub/hub';
import { createPostLinksService, POST_LINKS } from '@backend/server/postLinks/postLinksService';
import { createRouter } from './router';

/** In a test the app's own REST calls reach this hub, with every handler there is. */
export const answerFetch = (hub: Hub) => {
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const answerPostLinks = createPostLinksService(hub);
  globalThis.fetch = (input, init) => {
    const url = new URL(String(input), 'http://localhost');
    return (url.pathname.startsWith(`${POST_LINKS}/`) ? answerPostLinks : answer)(new Request(url, init));
  };
};
