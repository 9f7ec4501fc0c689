import { provideCloud } from './currentCloud';

/** Opens the cloud of this build: Firebase where it has the keys, else the local backend. Comes before everything else. */
export const openCloud = async () => {
  const { appEnvironment, localBackendUrl } = await import('@/services/environment');
  if (appEnvironment.firebaseConfig) {
    const { createFirebaseCloud } = await import('./firebase/firebaseCloud');
    const { startFirebase } = await import('./firebase/firebaseSdk');
    return provideCloud(createFirebaseCloud(await startFirebase(appEnvironment.firebaseConfig)));
  }
  if (appEnvironment.isProd || !localBackendUrl)
    throw new Error(
      'This build has no cloud: set EXPO_PUBLIC_FIREBASE_CONFIG to the web configuration as JSON.',
    );
  const { openLocalCloud } = await import('./local/openLocalCloud');
  return provideCloud(openLocalCloud(localBackendUrl));
};
