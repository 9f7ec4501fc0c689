import { appEnvironment } from '@/services/environment';
import { createBrowserEngine } from './browser/browserEngine';
import type { VideoEngine } from './videoEngine';

export const createVideoEngine = async (): Promise<VideoEngine> => {
  const { agoraAppId } = appEnvironment;
  if (!agoraAppId) {
    const { openLocalRoom } = await import('./browser/localRoom');
    return createBrowserEngine(openLocalRoom);
  }
  const [{ default: agora }, { openAgoraRoom }] = await Promise.all([
    import('agora-rtc-sdk-ng'),
    import('./browser/agoraRoom'),
  ]);
  return createBrowserEngine((events) => openAgoraRoom(agora, agoraAppId, events));
};
