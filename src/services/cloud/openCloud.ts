import { provideCloud } from './currentCloud';

interface Build {
  firebaseConfig: string;
  isProd: boolean;
  localBackendUrl: string;
}

/** A production build never falls back to the local backend. */
export const chooseCloud = ({ firebaseConfig, isProd, localBackendUrl }: Build) => {
  if (firebaseConfig) return 'firebase';
  if (localBackendUrl && !isProd) return 'local';
  throw new Error(
    'This build has no cloud: set EXPO_PUBLIC_FIREBASE_CONFIG to the web configuration as JSON.',
  );
};

const load = {
  firebase: async ({ firebaseConfig }: Build) => {
    const { createFirebaseCloud } = await import('./firebase/firebaseCloud');
    const { startFirebase } = await import('./firebase/firebaseSdk');
    return createFirebaseCloud(await startFirebase(firebaseConfig));
  },
  local: async ({ localBackendUrl }: Build) => {
    const { openLocalCloud } = await import('./local/openLocalCloud');
    return openLocalCloud(localBackendUrl);
  },
};

const open = async () => {
  const { appEnvironment, localBackendUrl } = await import('@/services/environment');
  const build = { ...appEnvironment, localBackendUrl };
  return provideCloud(await load[chooseCloud(build)](build));
};
let opening: ReturnType<typeof open> | undefined;

/** Opens this build's cloud, once. Must have resolved before anything else uses the cloud. */
export const openCloud = () => {
  opening ??= open();
  return opening;
};
