import type { Hub } from '@backend/hub/hub';
import { directLink } from '@/services/cloud/local/directLink';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

/** One window on the hub, for tests; its link can be cut and mended. */
export const openClient = (hub: Hub) => {
  const link = directLink(hub);
  return { ...createLocalCloud(link), link };
};

/** A window in which this user has signed in. */
export const openSignedIn = async (hub: Hub, uid: string) => {
  const client = openClient(hub);
  await client.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  return client;
};
