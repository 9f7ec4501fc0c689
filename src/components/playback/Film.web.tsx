import { type CSSProperties, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { FilmProps, PlaybackState } from './FilmProps';
import { attachPlaylistPlayer, needsPlaylistPlayer } from './playlistPlayer';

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

/** A film, without controls unless asked. */
export const Film = ({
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
}: FilmProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [hasPicture, setHasPicture] = useState(false);
  // Browsers may refuse to start, and a pause ends a start that is under way.
  const start = () =>
    void video.current?.play().catch((failure: Error) => {
      if (failure.name === 'NotAllowedError') {
        onStartRefused?.();
        // An iPhone that saves power starts not even a silent film before a press.
        addEventListener('click', playOrPause, { once: true, capture: true });
      }
      onErrorIgnore(failure);
    });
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
  // A film that the browser still has may be there before the page listens.
  useEffect(() => {
    if (video.current && video.current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) reveal();
  }, [reveal]);
  const playOrPause = usePersistFn(() => (shouldPlay ? start() : video.current?.pause()));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another film starts anew
  useEffect(playOrPause, [playOrPause, shouldPlay, uri]);

  const needsPlayer = useMemo(() => needsPlaylistPlayer(uri), [uri]);
  const fail = usePersistFn((error: Error) => {
    if (video.current) onStateChange?.({ ...stateOf(video.current), status: 'error', error });
  });
  useEffect(() => {
    if (!needsPlayer || !video.current) return;
    return attachPlaylistPlayer(video.current, uri, { onAttached: playOrPause, onError: fail });
  }, [needsPlayer, uri, playOrPause, fail]);

  const report = () => video.current && onStateChange?.(stateOf(video.current));
  return (
    <View style={style}>
      <video
        // The player empties its element when it is released, also of a source that came meanwhile.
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
