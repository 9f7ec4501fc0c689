import { reloadAsync } from 'expo-updates';
import { appEnvironment } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const endVideo = async () => {
  if (appEnvironment.agoraAppId) (await import('@/services/video/agoraEngine')).releaseEngine();
};

/** Restarts the app's code, for example to apply an update. */
export const reloadApp = async () => {
  await endVideo().catch(onErrorIgnore);
  await reloadAsync();
};
