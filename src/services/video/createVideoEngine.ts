import { appEnvironment } from '@/services/environment';
import type { VideoEngine } from './videoEngine';

export const createVideoEngine = async (): Promise<VideoEngine> => {
  const { agoraAppId } = appEnvironment;
  if (agoraAppId) return (await import('./agoraEngine')).createAgoraEngine(agoraAppId);
  return (await import('./silentEngine')).createSilentEngine();
};
