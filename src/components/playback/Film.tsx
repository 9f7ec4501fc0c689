import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { useAppState } from '@/services/async/useAppState';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { FilmProps, PlaybackState } from './FilmProps';
import { isPlaylist } from './isPlaylist';
import { useTimer } from './useTimer';

const SECOND = 1000;
const FIRST_RETRY = 5 * SECOND;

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
  /** By the page, until somebody presses "Pause" or "Play", or the film is over. */
  const isWanted = useRef(false);
  const failures = useRef(0);
  /** In seconds. The player itself loses the place as it loads anew. */
  const brokenAt = useRef(0);
  const source = { uri, useCaching: isKept(uri) };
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
    // What has broken off plays no more, whatever it is told.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: another film starts anew
  useEffect(() => {
    isWanted.current = shouldPlay;
    failures.current = 0;
  }, [player, shouldPlay]);
  // Phones stop a film as its app leaves the screen, and start none again. Android forgets one that still loads.
  const appState = useAppState();
  // biome-ignore lint/correctness/useExhaustiveDependencies: `goOn` asks for these alone
  useEffect(() => {
    if (isWanted.current && appState !== 'background') goOn();
    else player.pause();
  }, [player, shouldPlay, appState]);
  // An iPhone loads anew what broke off in the background, and leaves it standing.
  useEventListener(player, 'sourceLoad', () => player.status !== 'error' && goOn());
  // A film lives on what it has loaded, and may break off long after the line is back. Some never play: ever rarer.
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
    // Who presses "Pause" or "Play" among the phone's own controls tells nobody else.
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
      // Films may lie over each other, as in the small preview window: Android would mix up their order.
      surfaceType="textureView"
      style={style}
    />
  );
};
