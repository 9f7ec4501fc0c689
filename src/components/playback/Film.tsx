import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { FilmProps, PlaybackState } from './FilmProps';
import { isPlaylist } from './isPlaylist';

const SECOND = 1000;

/** A film, without controls unless asked. Seen once, it is kept on the phone. */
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
  // A playlist can't be kept as one file.
  const player = useVideoPlayer({ uri, useCaching: !isPlaylist(uri) }, (starting) => {
    starting.timeUpdateEventInterval = 0.5;
    starting.audioMixingMode = 'mixWithOthers';
  });

  useEffect(() => {
    player.muted = muted;
    player.loop = loop;
  }, [player, muted, loop]);
  useEffect(() => (shouldPlay ? player.play() : player.pause()), [player, shouldPlay]);
  useImperativeHandle(ref, () => ({
    play: () => player.play(),
    pause: () => player.pause(),
    seek(position) {
      hasEnded.current = false;
      player.currentTime = position / SECOND;
      player.play();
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
