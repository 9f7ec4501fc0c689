import { useSyncExternalStore } from 'react';
import { captureException } from '@/services/errors/captureException';
import { EventListeners } from '@/services/video/eventListeners';
import type { VideoEngine, VideoEngineEvents } from '@/services/video/videoEngine';
import { camera } from './camera';
import { Loudspeaker } from './loudspeaker';
import { Picture } from './Picture';
import type { Streamer, VideoRoom, VideoRoomEvents } from './videoRoom';

/** The streams of other devices by uid, shared by all engines of this window. */
const remoteStreams = new Map<number, MediaStream>();
let lastUid = 0;

/** A broken camera may close whenever it opens. Once it has closed this often within `PERIOD`, it stays closed. */
const MAX_LOSSES = 4;
/** In ms. */
const PERIOD = 10_000;

const RemoteView: VideoEngine['RemoteView'] = ({ uid, style }) => (
  <Picture stream={remoteStreams.get(uid)} style={style} />
);

const LocalView: VideoEngine['LocalView'] = ({ disableMirror = false, style }) => {
  const picture = useSyncExternalStore(onCameraChange, () => camera.picture$.value);
  return <Picture stream={picture?.stream} mirrored={picture?.facesUser && !disableMirror} style={style} />;
};
const onCameraChange = (draw: () => void) => {
  const subscription = camera.picture$.subscribe(draw);
  return () => subscription.unsubscribe();
};

/**
 * Creates the video engine for browsers, which handles the camera, the sound and the pictures. `openRoom` provides the
 * connection: `openAgoraRoom`, or `openLocalRoom` with the local backend.
 */
export function createBrowserEngine(openRoom: (events: VideoRoomEvents) => VideoRoom): VideoEngine {
  const listeners = new EventListeners<VideoEngineEvents>();
  const loudspeaker = new Loudspeaker();
  const uids = new Map<Streamer, number>();
  let sends = false;
  let muted = false;

  const room = openRoom({
    stateChanged: (state) => listeners.emit('ConnectionStateChanged', state),
    streamersChanged(streamers) {
      for (const [streamer, uid] of uids) {
        if (streamers.includes(streamer)) continue;
        uids.delete(streamer);
        remoteStreams.delete(uid);
        loudspeaker.remove(streamer.stream);
        listeners.emit('UserOffline', uid);
      }
      for (const streamer of streamers) {
        if (uids.has(streamer)) continue;
        const uid = ++lastUid;
        uids.set(streamer, uid);
        remoteStreams.set(uid, streamer.stream);
        loudspeaker.add(streamer.stream);
        listeners.emit('UserJoined', uid);
        listeners.emit('UserInfoUpdated', uid, { uid, userAccount: streamer.account });
      }
      loudspeaker.play();
    },
  });
  const publish = () => room.publish((sends && camera.picture$.value?.stream) || null);

  let losses: number[] = [];
  /** Until the camera is open again, viewers see its last picture. */
  const reopenCamera = async () => {
    const now = Date.now();
    losses = [...losses.filter((lostAt) => now - lostAt < PERIOD), now];
    try {
      if (losses.length >= MAX_LOSSES) {
        camera.giveUp();
        throw new Error('The camera closes again and again.');
      }
      await camera.start();
    } catch (failure) {
      captureException(failure);
      listeners.emit('CameraLost');
    }
    await publish();
  };

  return {
    async joinChannelWithUserAccount(token, channel, userAccount) {
      await room.join(token, channel, userAccount);
      listeners.emit('JoinChannelSuccess', channel);
    },
    renewToken: async (token) => room.renew?.(token),
    leaveChannel: () => room.leave(),
    async destroy() {
      if (sends) camera.stop();
      await room.leave();
    },
    addListener: (event, listener) => listeners.add(event, listener),

    async setClientRole(role) {
      sends = role === 'Broadcaster';
      if (sends) camera.mute(muted);
      await publish();
    },
    async setVideoEncoderConfiguration({ dimensions, frameRate }) {
      camera.size = {
        width: { ideal: dimensions.width },
        height: { ideal: dimensions.height },
        frameRate: { ideal: frameRate },
      };
    },
    async startPreview() {
      camera.onLost = () => void reopenCamera().catch(captureException);
      camera.onSilent = () => {
        listeners.emit('CameraLost');
        publish().catch(captureException);
      };
      await camera.start();
      await publish();
    },
    async stopPreview() {
      camera.stop();
      await publish();
    },
    async switchCamera() {
      await camera.flip();
      await publish();
    },
    setCameraZoomFactor: (factor) => camera.zoom(factor),

    muteAllRemoteAudioStreams: async (isMuted) => loudspeaker.mute(isMuted),
    async muteLocalAudioStream(isMuted) {
      muted = isMuted;
      // An engine that only watches must leave the microphone alone: another engine in this window may be using it.
      if (sends) camera.mute(muted);
    },
    enableDeepLearningDenoise: (enabled) => camera.suppressNoise(enabled),
    async startAudioMixing(file) {
      const sound = new Audio(file);
      const end = () => listeners.emit('AudioMixingStateChanged', 'Stopped');
      sound.onended = end;
      try {
        await sound.play();
        listeners.emit('AudioMixingStateChanged', 'Playing');
      } catch (failure) {
        // Browsers refuse to play sound before the first press. That is no error.
        if (!(failure instanceof DOMException) || failure.name !== 'NotAllowedError') throw failure;
        end();
      }
    },

    // Browsers focus automatically.
    setCameraAutoFocusFaceModeEnabled: async () => {},

    RemoteView,
    LocalView,
  };
}
