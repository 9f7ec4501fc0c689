import type { Hub } from '@backend/hub/hub';
import { directLink } from '@/services/cloud/local/directLink';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

/** Opens a client of the hub, for tests. Its connection (`link`) can be cut and mended. */
export const openClient = (hub: Hub) => {
  const link = directLink(hub);
  return { ...createLocalCloud(link), link };
};

export const openSignedIn = async (hub: Hub, uid: string) => {
  const client = openClient(hub);
  await client.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  return client;
};
