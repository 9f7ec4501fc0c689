import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How a film stands. Times are in milliseconds. */
export interface PlaybackState {
  status: 'buffering' | 'playing' | 'paused' | 'ended' | 'error';
  position: number;
  /** Missing until the film has told it. */
  duration?: number;
  error?: Error;
}

export interface FilmSize {
  width: number;
  height: number;
}

export interface FilmHandle {
  play(): void;
  pause(): void;
  /** Plays on from there. */
  seek(position: number): void;
}

export interface FilmProps {
  ref?: Ref<FilmHandle>;
  /** A film, or the playlist of one. */
  uri: string;
  shouldPlay: boolean;
  muted: boolean;
  loop?: boolean;
  /** The platform's own. */
  controls?: boolean;
  fit: 'cover' | 'contain';
  /** On every change, and a few times a second while it plays. */
  onStateChange?: (state: PlaybackState) => void;
  /** The browser will not start it, as a rule because of its sound. */
  onStartRefused?: () => void;
  /** It can be seen now. */
  onReady?: (size: FilmSize) => void;
  style?: StyleProp<ViewStyle>;
}
