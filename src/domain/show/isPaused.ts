import type { LiveStream } from './LiveStream';

/** True between the start of a show and its end. */
export const isRunning = ({ primary }: Pick<LiveStream, 'primary'>) => {
  const { initialized, finished, aborted } = primary.status ?? {};
  return !!initialized && !finished && !aborted;
};

export const isPaused = (liveStream: Pick<LiveStream, 'primary'>) =>
  isRunning(liveStream) && liveStream.primary.status?.available === false;

/**
 * The default note of a manual pause. It can't be empty: without a note, the show would resume automatically. Also
 * shown during automatic pauses, which have no note.
 */
export const kHostHasPaused = 'Host has paused';

/** Only a manual pause has a note. A show also pauses automatically, when the host leaves or loses the connection. */
export const isPausedByHand = (liveStream: LiveStream) =>
  isPaused(liveStream) && !!liveStream.streamPausedText;
