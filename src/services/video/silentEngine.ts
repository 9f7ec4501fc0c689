import type { VideoEngine } from './videoEngine';

const done = async () => {};
const nothing = () => null;

/**
 * An engine without video: the local backend can't send any to the phone app. What lies behind the picture stays
 * visible.
 */
export const createSilentEngine = (): VideoEngine => ({
  joinChannelWithUserAccount: done,
  renewToken: done,
  leaveChannel: done,
  destroy: done,
  addListener: () => ({ remove: () => {} }),
  setClientRole: done,
  setVideoEncoderConfiguration: done,
  startPreview: done,
  stopPreview: done,
  switchCamera: done,
  setCameraZoomFactor: done,
  setCameraAutoFocusFaceModeEnabled: done,
  muteAllRemoteAudioStreams: done,
  muteLocalAudioStream: done,
  enableDeepLearningDenoise: done,
  startAudioMixing: done,
  RemoteView: nothing,
  LocalView: nothing,
});
