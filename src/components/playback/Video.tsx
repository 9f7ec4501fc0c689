import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { useAppState } from '@/services/async/useAppState';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { isPlaylist } from './isPlaylist';
import { useTimer } from './useTimer';
import type { PlaybackState, VideoProps } from './VideoProps';

const SECOND = 1000;
const FIRST_RETRY = 5 * SECOND;

/**
 * Whether a video is cached on the phone. Not on iPhones: there the package never closes its cached files, and after
 * some hundred videos the app has no network access any more. A playlist can't be cached as one file.
 */
const isCached = (uri: string) => Platform.OS === 'android' && uri.startsWith('http') && !isPlaylist(uri);

/** Plays a video, by default without controls. */
export const Video = ({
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
}: VideoProps) => {
  const hasEnded = useRef(false);
  /** Whether the video should play: set by the page, then by "Pause" and "Play", and false at its end. */
  const isWanted = useRef(false);
  const failures = useRef(0);
  /** Where the playback failed, in seconds. The player loses this position when the source is replaced. */
  const brokenAt = useRef(0);
  const source = { uri, useCaching: isCached(uri) };
  const player = useVideoPlayer(source, (starting) => {
    starting.timeUpdateEventInterval = 0.5;
    starting.audioMixingMode = 'mixWithOthers';
  });
  useEffect(() => {
    player.muted = muted;
    player.loop = loop;
  }, [player, muted, loop]);

  const mayPlay = () => isWanted.current && AppState.currentState === 'active';
  const play = async () => {
    // After an error, `play()` does nothing until the source has been replaced.
    if (mayPlay() && player.status === 'error') {
      await player.replaceAsync(source);
      player.currentTime = brokenAt.current;
    }
    if (mayPlay()) player.play();
  };
  const goOn = () => void play().catch(onErrorIgnore);
  const start = () => {
    isWanted.current = true;
    goOn();
  };
  useImperativeHandle(ref, () => ({
    play: start,
    pause() {
      isWanted.current = false;
      player.pause();
    },
    seek(position) {
      hasEnded.current = false;
      brokenAt.current = position / SECOND;
      player.currentTime = position / SECOND;
      start();
    },
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another video starts over
  useEffect(() => {
    isWanted.current = shouldPlay;
    failures.current = 0;
  }, [player, shouldPlay]);
  // In the phone app, videos pause in the background and don't resume by themselves. On Android, a video that is still
  // loading isn't paused, and would start to play in the background.
  const appState = useAppState();
  // biome-ignore lint/correctness/useExhaustiveDependencies: `goOn` depends only on these
  useEffect(() => {
    if (isWanted.current && appState !== 'background') goOn();
    else player.pause();
  }, [player, shouldPlay, appState]);
  // An iPhone reloads a video that failed in the background, but doesn't resume it.
  useEventListener(player, 'sourceLoad', () => player.status !== 'error' && goOn());
  // `useOnBackInTouch` alone isn't enough: a video plays on from its buffer, and may fail long after the connection is
  // back. Some videos never play, so the timer's delay doubles each time.
  const retry = useTimer();
  useOnBackInTouch(goOn);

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
    // This event is the only sign that the user has pressed "Pause" or "Play" in the phone's own controls.
    if (controls && player.status === 'readyToPlay' && AppState.currentState === 'active')
      isWanted.current = isPlaying;
    if (isPlaying) {
      hasEnded.current = false;
      failures.current = 0;
    }
    report();
  });
  useEventListener(player, 'playToEnd', () => {
    hasEnded.current = !loop;
    if (!loop) isWanted.current = false;
    report();
  });
  useEventListener(player, 'statusChange', ({ status, error }) => {
    if (status !== 'error') return report();
    if (failures.current === 0) brokenAt.current = player.currentTime;
    retry.arm(goOn, FIRST_RETRY * 2 ** failures.current++);
    const position = brokenAt.current * SECOND;
    onStateChange?.({ status: 'error', position, error: new Error(error?.message) });
  });

  return (
    <VideoView
      player={player}
      contentFit={fit}
      nativeControls={controls}
      // Videos may overlap, as in the small preview window: with the default type, Android would mix up their order.
      surfaceType="textureView"
      style={style}
    />
  );
};
