import { featureFlags } from '@/services/publicConfig/featureFlags';
import { createVideoEngine } from './createVideoEngine';
import type { VideoEngine } from './videoEngine';

/** With picture-in-picture one engine serves the whole app, and plays on when its show room closes. */
let kept: VideoEngine | undefined;

export const getEngine = async () => {
  if (!featureFlags.enablePiPMode) return createVideoEngine();
  kept ??= await createVideoEngine();
  return kept;
};

/** Ends the video that plays on in picture-in-picture. */
export const leaveChannelFromDiscovery = async () => {
  const engine = kept;
  kept = undefined;
  await engine?.destroy();
};
