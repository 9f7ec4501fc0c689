import { makeDebug } from '@/services/debug';
import { captureException } from '@/services/errors/captureException';
import { showAlert } from '@/services/errors/showAlert';

const debug = makeDebug('showcase:tokens');

const textOf = (error: unknown) => {
  if (typeof error === 'string') return error;
  return error instanceof Error ? error.message : JSON.stringify(error);
};

/** Alerts the viewer that a show's video or messages can't be joined, and reports the error. */
export const onErrorJoinShow = (
  show: 'live' | 'upcoming',
  showId: string,
  tokenKind: 'rtc' | 'rtm',
  error: unknown,
) => {
  debug.error(`Failed to create ${tokenKind} token for joining ${show} show ${showId}: %s`, error);
  showAlert(`Failed to join show: ${textOf(error)}`);
  captureException(error);
};
