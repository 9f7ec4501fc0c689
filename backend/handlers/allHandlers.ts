import type { Handlers } from '@backend/rest/router';
import { listingHandlers } from './listings';
import { liveStreamHandlers } from './liveStreams';

/** The handlers of every resource. An operation without one answers that it is not implemented. */
export const allHandlers: Handlers = {
  ...liveStreamHandlers,
  ...listingHandlers,
};
