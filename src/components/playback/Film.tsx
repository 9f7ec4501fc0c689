import { useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { useAppState } from '@/services/async/useAppState';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { FilmProps, PlaybackState } from './FilmProps';
import { isPlaylist } from './isPlaylist';

const SECOND = 1000;

/**
 * Whether a film that was seen once stays on the phone. Not on an iPhone: there the package never closes what it has
 * opened for one, and after some hundred films the app reaches nothing more. A playlist can't be kept as one file.
 */
const isKept = (uri: string) => Platform.OS === 'android' && uri.startsWith('http') && !isPlaylist(uri);

/** A film, without controls unless asked. */
export const Film = ({
  ref,
  uri,
  shouldPlay,
  muted,
  loop = false,
  controls = false,
  fit,
  onStateChange,
  onReady,
  style,
}: FilmProps) => {
  const hasEnded = useRef(false);
  /** What was paused by hand or has ended, and stays so when the app comes back. */
  const held = useRef<VideoPlayer>(undefined);
  const source = { uri, useCaching: isKept(uri) };
  const player = useVideoPlayer(source, (starting) => {
    starting.timeUpdateEventInterval = 0.5;
    starting.audioMixingMode = 'mixWithOthers';
  });

  useEffect(() => {
    player.muted = muted;
    player.loop = loop;
  }, [player, muted, loop]);
  const appState = useAppState();
  const goOn = () => {
    if (shouldPlay && appState === 'active' && held.current !== player) player.play();
  };
  const start = () => {
    held.current = undefined;
    // A page may answer each pause with this, also that of an app that is left.
    if (AppState.currentState !== 'background') player.play();
  };
  // Phones stop a film as its app leaves the screen, and start none again. Android forgets one that still loads.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `goOn` asks for these alone
  useEffect(() => {
    if (!shouldPlay) held.current = undefined;
    if (!shouldPlay || appState === 'background') player.pause();
    else goOn();
  }, [player, shouldPlay, appState]);
  // A film that has broken off plays no more by itself, whatever it is told.
  const resume = async () => {
    const position = player.currentTime;
    await player.replaceAsync(source);
    player.currentTime = position;
    goOn();
  };
  useOnBackInTouch(() => player.status === 'error' && resume().catch(onErrorIgnore));
  useImperativeHandle(ref, () => ({
    play: start,
    pause() {
      held.current = player;
      player.pause();
    },
    seek(position) {
      hasEnded.current = false;
      player.currentTime = position / SECOND;
      start();
    },
  }));

  const statusNow = (): PlaybackState['status'] => {
    if (hasEnded.current) return 'ended';
    if (player.status === 'loading') return 'buffering';
    return player.playing ? 'playing' : 'paused';
  };
  const report = () =>
    onStateChange?.({
      status: statusNow(),
      position: player.currentTime * SECOND,
      duration: player.duration ? player.duration * SECOND : undefined,
    });
  useEventListener(player, 'timeUpdate', report);
  useEventListener(player, 'videoTrackChange', ({ videoTrack }) => videoTrack && onReady?.(videoTrack.size));
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    if (isPlaying) hasEnded.current = false;
    report();
  });
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = !loop;
    if (!loop) held.current = player;
    report();
  });
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status !== 'error') return report();
    const position = player.currentTime * SECOND;
    onStateChange?.({ status: 'error', position, error: new Error(error?.message) });
  });

  return (
    <VideoView
      player={player}
      contentFit={fit}
      nativeControls={controls}
      // Films may lie over each other, as in the small preview window: Android would mix up their order.
      surfaceType="textureView"
      style={style}
    />
  );
};
