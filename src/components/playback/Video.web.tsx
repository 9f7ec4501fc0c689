import { type CSSProperties, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useOnBackInTouch } from '@/services/async/useOnBackInTouch';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { attachPlaylistPlayer, needsPlaylistPlayer } from './playlistPlayer';
import type { PlaybackState, VideoProps } from './VideoProps';

const SECOND = 1000;

const statusOf = (video: HTMLVideoElement): PlaybackState['status'] => {
  if (video.error) return 'error';
  if (video.ended) return 'ended';
  if (video.paused) return 'paused';
  return video.readyState < HTMLMediaElement.HAVE_FUTURE_DATA ? 'buffering' : 'playing';
};
const stateOf = (video: HTMLVideoElement): PlaybackState => ({
  status: statusOf(video),
  position: video.currentTime * SECOND,
  duration: Number.isFinite(video.duration) ? video.duration * SECOND : undefined,
  error: video.error ? new Error(video.error.message) : undefined,
});

/** Plays a video, by default without controls. */
export const Video = ({
  ref,
  uri,
  shouldPlay,
  muted,
  loop,
  controls,
  onStartRefused,
  fit,
  onStateChange,
  onReady,
  style,
}: VideoProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasPicture, setHasPicture] = useState(false);
  const needsPlayer = useMemo(() => needsPlaylistPlayer(uri), [uri]);
  /**
   * After an error, the browser must load a file again before it can play it. The playlist player reloads by itself.
   */
  const reloadFailed = () => {
    if (needsPlayer || !video.current?.error) return;
    const { currentTime } = video.current;
    video.current.load();
    video.current.currentTime = currentTime;
  };
  const isRefused = useRef(false);
  // `play()` is rejected if the browser refuses to start, or if a pause interrupts it.
  const start = () => {
    reloadFailed();
    isRefused.current = false;
    void video.current?.play().catch((failure: Error) => {
      if (failure.name === 'NotAllowedError') {
        isRefused.current = true;
        onStartRefused?.();
        // In low power mode, an iPhone doesn't start even a muted video before the user taps.
        addEventListener('click', playOrPause, { once: true, capture: true });
      }
      onErrorIgnore(failure);
    });
  };
  useImperativeHandle(ref, () => ({
    play: start,
    pause: () => video.current?.pause(),
    seek(position) {
      if (video.current) video.current.currentTime = position / SECOND;
      start();
    },
  }));
  const reveal = usePersistFn(() => {
    const { videoWidth: width = 0, videoHeight: height = 0 } = video.current ?? {};
    setHasPicture(true);
    onReady?.({ width, height });
  });
  const report = usePersistFn(() => video.current && onStateChange?.(stateOf(video.current)));
  // A video may have loaded or failed before the listeners are attached.
  useEffect(() => {
    if (video.current && video.current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) reveal();
    if (video.current?.error) report();
  }, [reveal, report]);
  const playOrPause = usePersistFn(() => (shouldPlay ? start() : video.current?.pause()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another video starts over
  useEffect(playOrPause, [playOrPause, shouldPlay, uri]);
  useEffect(() => {
    if (muted && isRefused.current) playOrPause();
  }, [muted, playOrPause]);
  useOnBackInTouch(() => video.current?.error && playOrPause());

  const fail = usePersistFn((error: Error) => {
    if (video.current) onStateChange?.({ ...stateOf(video.current), status: 'error', error });
  });
  useEffect(() => {
    if (!needsPlayer || !video.current) return;
    return attachPlaylistPlayer(video.current, uri, { onAttached: playOrPause, onError: fail });
  }, [needsPlayer, uri, playOrPause, fail]);

  return (
    <View style={style}>
      <video
        // Switching to or from the playlist player needs a new element: when released, that player clears its element,
        // even one with a new source.
        key={String(needsPlayer)}
        ref={video}
        src={needsPlayer ? undefined : uri}
        muted={muted}
        loop={loop}
        controls={controls}
        playsInline
        disablePictureInPicture
        style={{ ...whole, objectFit: fit, opacity: hasPicture ? 1 : 0 }}
        onLoadedData={reveal}
        onLoadedMetadata={report}
        onTimeUpdate={report}
        onPlaying={report}
        onPause={report}
        onWaiting={report}
        onEnded={report}
        onError={report}
      />
    </View>
  );
};

const whole: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  transition: 'opacity 0.3s',
};
