import { createHub, type Hub } from '@backend/hub/hub';
import { disableNetwork } from 'firebase/firestore';
import type { Cloud } from '@/services/cloud/cloud';
import { createFirebaseCloud } from '@/services/cloud/firebase/firebaseCloud';
import { startFirebase } from '@/services/cloud/firebase/firebaseSdk.web';
import { directLink } from '@/services/cloud/local/directLink';
import { createLocalCloud } from '@/services/cloud/local/localCloud';

/** A client of the hub in which this user has signed in. */
export const openSignedIn = async (hub: Hub, uid: string) => {
  const link = directLink(hub);
  const cloud = createLocalCloud(link);
  await cloud.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  return { ...cloud, link };
};

/** The real SDK with its network off: it answers from its own query engine, and no write is ever confirmed. */
const openFirebaseOffline = async (): Promise<Cloud> => {
  const sdk = await startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none' }));
  await disableNetwork(sdk.firestore);
  return createFirebaseCloud(sdk);
};

export const openClouds: Record<string, () => Promise<Cloud>> = {
  'local backend': () => openSignedIn(createHub(), 'mia'),
  'firebase offline': openFirebaseOffline,
};
