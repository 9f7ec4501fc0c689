import { setAudioModeAsync } from 'expo-audio';
import { useEffect } from 'react';
import { AppState, Platform } from 'react-native';
import createAgoraRtcEngine, {
  AudioAinsMode,
  AudioMixingStateType,
  AudioSessionOperationRestriction,
  ChannelProfileType,
  ClientRoleType,
  ConnectionChangedReasonType,
  ConnectionStateType,
  type IRtcEngineEventHandler,
  OrientationMode,
  RenderModeType,
  RtcSurfaceView,
  type VideoCanvas,
  VideoMirrorModeType,
} from 'react-native-agora';
import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import { EventListeners } from './eventListeners';
import type { ConnectionState, PictureProps, VideoEngine, VideoEngineEvents } from './videoEngine';

const { RenderModeHidden } = RenderModeType;
const { AudioSessionOperationRestrictionNone } = AudioSessionOperationRestriction;
const { VideoMirrorModeAuto, VideoMirrorModeDisabled } = VideoMirrorModeType;

const connectionStates: Record<ConnectionStateType, ConnectionState> = {
  [ConnectionStateType.ConnectionStateDisconnected]: 'Disconnected',
  [ConnectionStateType.ConnectionStateConnecting]: 'Connecting',
  [ConnectionStateType.ConnectionStateConnected]: 'Connected',
  [ConnectionStateType.ConnectionStateReconnecting]: 'Reconnecting',
  [ConnectionStateType.ConnectionStateFailed]: 'Failed',
};

/** After 20 minutes without a connection the service stops reconnecting, and reports one of these reasons. */
const lostConnectionReasons = new Set([
  ConnectionChangedReasonType.ConnectionChangedInterrupted,
  ConnectionChangedReasonType.ConnectionChangedJoinFailed,
  ConnectionChangedReasonType.ConnectionChangedKeepAliveTimeout,
  ConnectionChangedReasonType.ConnectionChangedLost,
]);

/**
 * Counts the unmounted views of each uid. The service renders a picture only into its latest view. When that view
 * unmounts, the count changes: it is the `key` of the remaining views, so they mount again.
 */
const placesGone$ = new BehaviorSubject<Record<number, number>>({});

const Place = ({ uid, canvas, style }: PictureProps & { uid: number; canvas?: VideoCanvas }) => {
  const [placesGone] = useBehaviorSubject(placesGone$);
  useEffect(
    () => () => {
      const { [uid]: gone = 0, ...others } = placesGone$.value;
      placesGone$.next({ ...others, [uid]: gone + 1 });
    },
    [uid],
  );
  return (
    <RtcSurfaceView
      key={placesGone[uid]}
      style={style}
      zOrderMediaOverlay
      canvas={{ uid, renderMode: RenderModeHidden, ...canvas }}
    />
  );
};

const LocalView: VideoEngine['LocalView'] = ({ disableMirror, style }) => (
  <Place
    uid={0}
    canvas={{ mirrorMode: disableMirror ? VideoMirrorModeDisabled : VideoMirrorModeAuto }}
    style={style}
  />
);

/** The service has one engine for the whole app, so only its last user may release it. */
let users = 0;

/** Call it before the app's code restarts: on Android the service would keep running, and the camera with it. */
export const releaseEngine = () => {
  if (users > 0) createAgoraRtcEngine().release();
};

/** Video in the phone app, by the realtime video service. */
export async function createAgoraEngine(appId: string): Promise<VideoEngine> {
  // Done before `users` is increased: after a failure here there is nothing to release.
  if (Platform.OS === 'ios') await setAudioModeAsync({ playsInSilentMode: true });
  const agora = createAgoraRtcEngine();
  const listeners = new EventListeners<VideoEngineEvents>();
  const handler: IRtcEngineEventHandler = {
    onJoinChannelSuccess({ channelId = '' }) {
      updateRemoteMuting();
      updateLocalMuting();
      listeners.emit('JoinChannelSuccess', channelId);
    },
    onTokenPrivilegeWillExpire: () => tokensEnd$.next(),
    onRequestToken: () => tokensEnd$.next(),
    onConnectionStateChanged(_, state, reason) {
      isOut = state === ConnectionStateType.ConnectionStateFailed;
      listeners.emit('ConnectionStateChanged', connectionStates[state]);
      if (isOut && lostConnectionReasons.has(reason)) enterAgain?.();
      // This is the only event after joining with an expired token.
      if (reason === ConnectionChangedReasonType.ConnectionChangedTokenExpired) tokensEnd$.next();
    },
    onUserJoined: (_, uid) => listeners.emit('UserJoined', uid),
    onUserOffline: (_, uid) => listeners.emit('UserOffline', uid),
    onUserInfoUpdated: (uid, { userAccount = '' }) =>
      listeners.emit('UserInfoUpdated', uid, { uid, userAccount }),
    onAudioMixingStateChanged(state) {
      if (state === AudioMixingStateType.AudioMixingStatePlaying)
        listeners.emit('AudioMixingStateChanged', 'Playing');
      if (state === AudioMixingStateType.AudioMixingStateStopped)
        listeners.emit('AudioMixingStateChanged', 'Stopped');
    },
  };

  let newestToken = '';
  /** True once the service has ended the connection for good: only joining again helps then. */
  let isOut = false;
  let enterAgain: (() => number) | undefined;

  /** Throws if the service returns a negative number, which is how it reports an error. */
  const callAgora = async (call: () => number) => {
    const code = call();
    if (code < 0) throw new Error(`${agora.getErrorDescription(-code)} (${code})`);
  };

  if (users === 0) {
    const code = agora.initialize({ appId });
    if (code < 0) throw new Error(`The video engine does not start (${code}).`);
  }
  users++;
  agora.registerEventHandler(handler);
  agora.setChannelProfile(ChannelProfileType.ChannelProfileLiveBroadcasting);
  agora.setClientRole(ClientRoleType.ClientRoleAudience);
  agora.enableVideo();
  if (Platform.OS === 'ios') agora.setAudioSessionOperationRestriction(AudioSessionOperationRestrictionNone);
  if (Platform.OS === 'android') agora.setParameters(JSON.stringify({ 'che.audio.opensl': false }));
  if (Platform.OS === 'ios' && featureFlags.enablePiPMode)
    agora.setParameters(JSON.stringify({ 'che.video.enable_bg_hw_decodec': true }));

  let isSilent = false;
  let hasMicrophoneOff = false;
  /** Whether to mute everything: on Android, the service would play and send for up to a minute in the background. */
  const isAway = () => Platform.OS === 'android' && AppState.currentState === 'background';
  const updateRemoteMuting = () => {
    agora.muteAllRemoteVideoStreams(isAway());
    return agora.muteAllRemoteAudioStreams(isAway() || isSilent);
  };
  const updateLocalMuting = () => {
    agora.muteLocalVideoStream(isAway());
    return agora.muteLocalAudioStream(isAway() || hasMicrophoneOff);
  };
  const leaving = AppState.addEventListener('change', () => {
    updateRemoteMuting();
    updateLocalMuting();
  });

  return {
    joinChannelWithUserAccount(token, channel, userAccount) {
      newestToken = token;
      const enter = () => {
        const code = agora.joinChannelWithUserAccount(newestToken, channel, userAccount, {
          publishCameraTrack: true,
          publishMicrophoneTrack: true,
        });
        // The microphone is on again in every new channel: mute it immediately if the user has muted it.
        updateLocalMuting();
        return code;
      };
      enterAgain = () => {
        agora.leaveChannel();
        return enter();
      };
      return callAgora(enter);
    },
    renewToken(token) {
      newestToken = token;
      return callAgora(() => (isOut && enterAgain ? enterAgain() : agora.renewToken(token)));
    },
    leaveChannel() {
      enterAgain = undefined;
      return callAgora(() => agora.leaveChannel());
    },
    async destroy() {
      leaving.remove();
      agora.unregisterEventHandler(handler);
      if (--users === 0) agora.release();
    },
    addListener: (event, listener) => listeners.add(event, listener),

    setClientRole: (role) =>
      callAgora(() =>
        agora.setClientRole(
          role === 'Broadcaster' ? ClientRoleType.ClientRoleBroadcaster : ClientRoleType.ClientRoleAudience,
        ),
      ),
    setVideoEncoderConfiguration: ({ dimensions, frameRate }) =>
      callAgora(() =>
        agora.setVideoEncoderConfiguration({
          dimensions,
          frameRate,
          orientationMode: OrientationMode.OrientationModeFixedPortrait,
        }),
      ),
    startPreview: () => callAgora(() => agora.startPreview()),
    stopPreview: () => callAgora(() => agora.stopPreview()),
    switchCamera: () => callAgora(() => agora.switchCamera()),
    setCameraZoomFactor: (factor) => callAgora(() => agora.setCameraZoomFactor(factor)),
    setCameraAutoFocusFaceModeEnabled: (enabled) =>
      callAgora(() => agora.setCameraAutoFocusFaceModeEnabled(enabled)),

    muteAllRemoteAudioStreams: (muted) => {
      isSilent = muted;
      return callAgora(updateRemoteMuting);
    },
    muteLocalAudioStream: (muted) => {
      hasMicrophoneOff = muted;
      return callAgora(updateLocalMuting);
    },
    enableDeepLearningDenoise: (enabled) =>
      callAgora(() => agora.setAINSMode(enabled, AudioAinsMode.AinsModeBalanced)),
    startAudioMixing: (file) => callAgora(() => agora.startAudioMixing(file, true, 1, 0)),

    RemoteView: Place,
    LocalView,
  };
}
