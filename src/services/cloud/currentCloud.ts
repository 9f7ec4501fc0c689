import type { Cloud } from './cloud';

/** The opened cloud. Read it within functions only: it is not there while modules load. */
export let cloud: Cloud;
/** In a document's field: the server's time when the write is committed. */
export let serverNow: unknown;
/** In a value of the realtime database: the server's time. */
export let databaseServerNow: unknown;

/** Makes a cloud the one that the whole app uses. Tests give one of their own. */
export const provideCloud = <Provider extends Cloud>(provider: Provider) => {
  cloud = provider;
  ({ serverNow, databaseServerNow } = provider);
  return provider;
};
