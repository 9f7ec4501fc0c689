import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { disableNetwork } from 'firebase/firestore';
import type { Cloud } from '@/services/cloud/cloud';
import { createFirebaseCloud } from '@/services/cloud/firebase/firebaseCloud';
import { startFirebase } from '@/services/cloud/firebase/firebaseSdk.web';

/** The real SDK with its network off: it runs queries on its own cache, and no write is ever confirmed. */
const openFirebaseOffline = async (): Promise<Cloud> => {
  const sdk = await startFirebase(JSON.stringify({ projectId: 'demo-test', apiKey: 'none' }));
  await disableNetwork(sdk.firestore);
  return createFirebaseCloud(sdk);
};

export const openClouds: Record<string, () => Promise<Cloud>> = {
  'local backend': () => openSignedIn(createHub(), 'mia'),
  'firebase offline': openFirebaseOffline,
};
