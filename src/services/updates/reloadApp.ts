import { reloadAsync } from 'expo-updates';
import { appEnvironment } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const endVideo = async () => {
  if (appEnvironment.agoraAppId) (await import('@/services/video/agoraEngine')).releaseEngine();
};

/** Starts the app's code anew, as after an update. */
export const reloadApp = async () => {
  await endVideo().catch(onErrorIgnore);
  await reloadAsync();
};
