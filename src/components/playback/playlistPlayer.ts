import { isPlaylist } from './isPlaylist';

/** In seconds. The films beside the one on view load too, and most are never watched. */
const LOAD_AHEAD = 30;

/** Chrome says "maybe" as well, and shows some playlists black. Left to themselves are Safari and what can't be fed. */
const playsItself = () =>
  (!('MediaSource' in window) || 'ManagedMediaSource' in window) &&
  document.createElement('video').canPlayType('application/vnd.apple.mpegurl') !== '';

/** Whether this browser has to be helped with the film at `uri`. */
export const needsPlaylistPlayer = (uri: string) => isPlaylist(uri) && !playsItself();

interface PlaylistListeners {
  /** The element has its source now, and can be started. */
  onAttached: () => void;
  onError: (error: Error) => void;
}

/** Loads an HLS player that feeds the playlist at `uri` into the element. Answers what releases it. */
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
      // From the other errors it recovers by itself.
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
