import type { Hub } from '@backend/hub/hub';
import { directTransport } from '@/services/cloud/local/directTransport';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

/** Opens a client of the hub, for tests. Its connection (`transport`) can be cut and mended. */
export const openClient = (hub: Hub) => {
  const transport = directTransport(hub);
  return { ...createLocalCloud(transport), transport };
};

export const openSignedIn = async (hub: Hub, uid: string) => {
  const client = openClient(hub);
  await client.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  return client;
};
