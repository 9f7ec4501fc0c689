import { APIErrorWrapper, StatusCode } from '@/api/errors';
import { askForAWhile } from './askForAWhile';
import { isRefusal } from './isRefusal';
import { openTries } from './openTries';

interface Sending<Seen, Made> {
  /** What stands there now of the kind that the request makes. For a payment it survives JSON. */
  look: () => Promise<Seen>;
  /** What an earlier try has made, if it went through. */
  find: (before: Seen, now: Seen) => Made | undefined | Promise<Made | undefined>;
  send: () => Promise<Made>;
  /** Its failure keeps a new request from being sent. */
  checkNew?: () => Promise<unknown>;
  /** Outlasts a reload, stays open until `onSeen`, and fails only after some seconds of asking whether it went through. */
  isPayment?: boolean;
}

/** Not every deployment lets its users read what their requests make. */
const isForbidden = (failure: unknown) =>
  failure instanceof APIErrorWrapper
    ? failure.status === StatusCode.PERMISSION_DENIED
    : String((failure as { code?: unknown }).code).endsWith('permission-denied');

/** The latest try of those that still run. */
const running = new Map<string, Promise<unknown>>();

const tryOnce = async <Seen, Made>(
  key: string,
  { look, find, send, checkNew, isPayment = false }: Sending<Seen, Made>,
  isLatest: () => boolean,
) => {
  const seen = await look().catch(async (failure) => {
    if (isForbidden(failure)) return undefined;
    // A payment waits for a server that can't say right now what stands there. After a lost answer everything does.
    const waits = isPayment || (await openTries.find(key))?.trace !== undefined;
    if (failure instanceof APIErrorWrapper && !waits) return undefined;
    throw failure;
  });
  const open = await openTries.find(key);
  const before = open ? (open.trace as Seen | undefined) : seen;
  const findMade = async (now: Seen | undefined) =>
    before === undefined || now === undefined ? undefined : find(before, now);
  if (open && (before === undefined || seen === undefined)) {
    await openTries.forget(key);
    throw new Error('Your last try may have gone through. Please make sure before you try again.');
  }
  const earlier = open && (await findMade(seen));
  if (earlier === undefined) await checkNew?.();
  await openTries.keep(key, before, isPayment);
  // Who has begun anew meanwhile knows nothing of this answer.
  const onSeen = async () => running.has(key) || openTries.see(key, before);
  try {
    const made = earlier ?? (await send());
    if (!isPayment && isLatest()) await openTries.forget(key);
    return { made, isFromEarlierTry: earlier !== undefined, onSeen };
  } catch (failure) {
    if (isRefusal(failure)) {
      // It says nothing of an earlier try, which may still go through.
      if (!open) await openTries.forget(key);
    } else if (isPayment) {
      const made = await askForAWhile(async () => findMade(await look()));
      if (made !== undefined) return { made, isFromEarlierTry: false, onSeen };
    }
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
