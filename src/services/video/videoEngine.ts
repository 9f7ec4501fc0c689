import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type ConnectionState = 'Disconnected' | 'Connecting' | 'Connected' | 'Reconnecting' | 'Failed';

export interface VideoEngineEvents {
  JoinChannelSuccess: (channel: string) => void;
  ConnectionStateChanged: (state: ConnectionState) => void;
  /** Another device has started to send. Devices that only watch aren't reported. */
  UserJoined: (uid: number) => void;
  UserOffline: (uid: number) => void;
  /** The account behind a uid. This event may come before or after `UserJoined`. */
  UserInfoUpdated: (uid: number, info: { uid: number; userAccount: string }) => void;
  /** Only in browsers: the camera or the microphone has closed by itself, and didn't open again. */
  CameraLost: () => void;
  AudioMixingStateChanged: (state: 'Playing' | 'Stopped') => void;
}

export interface VideoEncoderConfiguration {
  dimensions: { width: number; height: number };
  frameRate: number;
  orientationMode: 'FixedPortrait';
}

export interface PictureProps {
  style?: StyleProp<ViewStyle>;
}

/** Live video and sound of one channel. A new engine watches; as a broadcaster it also sends. */
export interface VideoEngine {
  joinChannelWithUserAccount(token: string, channel: string, userAccount: string): Promise<void>;
  /** Stays in the channel with a newer token. */
  renewToken(token: string): Promise<void>;
  leaveChannel(): Promise<void>;
  destroy(): Promise<void>;
  addListener<Event extends keyof VideoEngineEvents>(
    event: Event,
    listener: VideoEngineEvents[Event],
  ): { remove(): void };

  setClientRole(role: 'Audience' | 'Broadcaster'): Promise<void>;
  setVideoEncoderConfiguration(configuration: VideoEncoderConfiguration): Promise<void>;
  startPreview(): Promise<void>;
  stopPreview(): Promise<void>;
  switchCamera(): Promise<void>;
  setCameraZoomFactor(factor: number): Promise<void>;
  setCameraAutoFocusFaceModeEnabled(enabled: boolean): Promise<void>;

  muteAllRemoteAudioStreams(muted: boolean): Promise<void>;
  muteLocalAudioStream(muted: boolean): Promise<void>;
  enableDeepLearningDenoise(enabled: boolean): Promise<void>;
  /** Plays a sound once, on this device only. */
  startAudioMixing(file: string): Promise<void>;

  /** The picture of another device, which is cropped to fill the view. Renders nothing until there is one. */
  RemoteView: ComponentType<PictureProps & { uid: number }>;
  /** What this device's camera sees. The front camera is mirrored unless `disableMirror` is set. */
  LocalView: ComponentType<PictureProps & { disableMirror?: boolean }>;
}
