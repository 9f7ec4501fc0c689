import type { VideoEngine } from './videoEngine';

const done = async () => {};
const nothing = () => null;

/** For phones beside the local backend, which can't carry video to them: whatever lies behind the picture stays in sight. */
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
