import { isRefusal } from './isRefusal';

interface Sending<Seen, Made> {
  /** What stands there now of the kind that the request makes. */
  look: () => Promise<Seen>;
  /** What an earlier try has made, if it went through. */
  find: (before: Seen, now: Seen) => Made | undefined;
  send: () => Promise<Made>;
}

/** What stood there before the first try that got no answer. They outlast the page: its user may begin anew. */
const unanswered = new Map<string, unknown>();

/**
 * For requests without a tracking id: a try without an answer may have gone through. The next one looks first, and takes
 * what that try has made for its own. The key names the user and all that the request says.
 */
export const sendOnce = async <Seen, Made>(key: string, { look, find, send }: Sending<Seen, Made>) => {
  const now = await look();
  const before = (unanswered.get(key) ?? now) as Seen;
  const earlier = unanswered.has(key) ? find(before, now) : undefined;
  unanswered.set(key, before);
  try {
    const made = earlier ?? (await send());
    unanswered.delete(key);
    return { made, isFromEarlierTry: earlier !== undefined };
  } catch (failure) {
    if (isRefusal(failure)) unanswered.delete(key);
    throw failure;
  }
};
