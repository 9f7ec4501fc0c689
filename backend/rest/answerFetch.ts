import { allHandlers } from '@backend/handlers/allHandlers';
import type { Hub } from '@backend/hub/hub';
import { createRouter } from './router';

/** In a test the app's own REST calls reach this hub, with every handler there is. */
export const answerFetch = (hub: Hub) => {
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  globalThis.fetch = (input, init) => answer(new Request(new URL(String(input), 'http://localhost'), init));
};
