import { isRefusal } from './isRefusal';

interface Sending<Seen, Made> {
  /** What stands there now of the kind that the request makes. */
  look: () => Promise<Seen>;
  /** What an earlier try has made, if it went through. */
  find: (before: Seen, now: Seen) => Made | undefined | Promise<Made | undefined>;
  send: () => Promise<Made>;
}

/** What stood there before the first try that got no answer. They outlast the page: its user may begin anew. */
const unanswered = new Map<string, unknown>();

/** Not every deployment lets its users read what their requests make. */
const unseenIfForbidden = (failure: { code?: unknown }) => {
  if (String(failure.code).endsWith('permission-denied')) return undefined;
  throw failure;
};

const findEarlier = <Seen, Made>(key: string, now: Seen | undefined, find: Sending<Seen, Made>['find']) => {
  if (!unanswered.has(key)) return undefined;
  const before = unanswered.get(key) as Seen | undefined;
  if (before !== undefined && now !== undefined) return find(before, now);
  unanswered.delete(key);
  throw new Error('Your last try may have gone through. Please make sure before you try again.');
};

/** The latest try of those that still run. */
const running = new Map<string, Promise<unknown>>();

const tryOnce = async <Seen, Made>(
  key: string,
  { look, find, send }: Sending<Seen, Made>,
  isLatest: () => boolean,
) => {
  const now = await look().catch(unseenIfForbidden);
  const earlier = await findEarlier(key, now, find);
  if (!unanswered.has(key)) unanswered.set(key, now);
  try {
    const made = earlier ?? (await send());
    // Who has begun anew meanwhile knows nothing of this answer.
    if (isLatest()) unanswered.delete(key);
    return { made, isFromEarlierTry: earlier !== undefined };
  } catch (failure) {
    if (isRefusal(failure)) unanswered.delete(key);
    throw failure;
  }
};

/**
 * For requests without a tracking id: a try without an answer may have gone through. The next one waits until no other
 * runs, looks first, and takes what an earlier try has made for its own. The key names the user and all that the request
 * says. Where looking is forbidden, the next one warns instead, and only the one after it is sent.
 */
export const sendOnce = <Seen, Made>(key: string, sending: Sending<Seen, Made>) => {
  const isLatest = () => running.get(key) === turn;
  const turn = Promise.resolve(running.get(key))
    .catch(() => {})
    .then(() => tryOnce(key, sending, isLatest))
    .finally(() => isLatest() && running.delete(key));
  running.set(key, turn);
  return turn;
};
