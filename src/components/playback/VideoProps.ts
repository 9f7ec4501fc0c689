import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The state of a video. Times are in milliseconds. */
export interface PlaybackState {
  status: 'buffering' | 'playing' | 'paused' | 'ended' | 'error';
  position: number;
  /** Missing until it is known. */
  duration?: number;
  error?: Error;
}

export interface VideoSize {
  width: number;
  height: number;
}

export interface VideoHandle {
  play(): void;
  pause(): void;
  /** Jumps to the position and plays, even if the video was paused. */
  seek(position: number): void;
}

export interface VideoProps {
  ref?: Ref<VideoHandle>;
  /** URL of a video file or of a playlist. */
  uri: string;
  shouldPlay: boolean;
  muted: boolean;
  loop?: boolean;
  /** Whether to show the platform's own controls. */
  controls?: boolean;
  fit: 'cover' | 'contain';
  /** Called on every change, and a few times a second while the video plays. */
  onStateChange?: (state: PlaybackState) => void;
  /**
   * Called when the browser refuses to start the video, usually because it has sound: Safari does so if the user hasn't
   * tapped since the video was added to the page. Once muted, the video starts by itself.
   */
  onStartRefused?: () => void;
  /** Called when the first picture is visible. */
  onReady?: (size: VideoSize) => void;
  style?: StyleProp<ViewStyle>;
}
