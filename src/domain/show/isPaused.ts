import type { LiveStream } from './LiveStream';

/** Between the start of a show and its end. */
export const isRunning = ({ primary }: Pick<LiveStream, 'primary'>) => {
  const { initialized, finished, aborted } = primary.status ?? {};
  return !!initialized && !finished && !aborted;
};

export const isPaused = (liveStream: Pick<LiveStream, 'primary'>) =>
  isRunning(liveStream) && liveStream.primary.status?.available === false;

/** The note of a host who pauses without one. */
export const kHostHasPaused = 'Host has paused';

/** Only a pause by hand has a note: otherwise the host was away, or the server had lost them. */
export const isPausedByHand = (liveStream: LiveStream) =>
  isPaused(liveStream) && !!liveStream.streamPausedText;
