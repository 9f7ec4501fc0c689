import { isPlaylist } from './isPlaylist';

/** In seconds. Limits the buffer: the videos next to the visible one load too, and most are never watched. */
const LOAD_AHEAD = 30;

/**
 * Whether the browser itself plays HLS playlists reliably: Safari, and browsers without `MediaSource` that report
 * support. Chrome also reports support, but some videos stay black.
 */
const playsItself = () =>
  (!('MediaSource' in window) || 'ManagedMediaSource' in window) &&
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl') !== '';

/** Whether this browser needs `attachPlaylistPlayer` for the video at `uri`. */
export const needsPlaylistPlayer = (uri: string) => isPlaylist(uri) && !playsItself();

interface PlaylistListeners {
  /** Called when the element has its source and can be started. */
  onAttached: () => void;
  onError: (error: Error) => void;
}

/** Loads an HLS player that feeds the playlist at `uri` into the element. Returns a function that releases it. */
export const attachPlaylistPlayer = (
  video: HTMLVideoElement,
  uri: string,
  { onAttached, onError }: PlaylistListeners,
) => {
  let isReleased = false;
  let player: { destroy(): void } | undefined;
  import('hls.js')
    .then(({ default: Hls }) => {
      if (isReleased) return;
      if (!Hls.isSupported()) throw new Error('This browser can not play a playlist');
      const hls = new Hls({ maxMaxBufferLength: LOAD_AHEAD });
      player = hls;
      // The player recovers from all other errors by itself.
      hls.on(Hls.Events.ERROR, (_, { fatal, error }) => fatal && onError(error));
      hls.once(Hls.Events.MEDIA_ATTACHED, onAttached);
      hls.loadSource(uri);
      hls.attachMedia(video);
    })
    .catch((failure) => isReleased || onError(failure));
  return () => {
    isReleased = true;
    player?.destroy();
  };
};
