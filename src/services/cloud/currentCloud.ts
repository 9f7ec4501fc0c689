import type { Cloud } from './cloud';

/** The app's cloud backend. Read it only inside functions: while modules load, it is still undefined. */
export let cloud: Cloud;
/** As a document's field: becomes the server's time when the write is committed. */
export let serverNow: unknown;
/** As a value in the realtime database: becomes the server's time. */
export let databaseServerNow: unknown;

/** Sets the cloud backend that the whole app uses. Tests set their own. */
export const provideCloud = <Provider extends Cloud>(provider: Provider) => {
  cloud = provider;
  ({ serverNow, databaseServerNow } = provider);
  return provider;
};
