import { APIErrorWrapper, StatusCode } from '@/api/errors';
import { isRefusal } from './isRefusal';
import { pollForAWhile } from './pollForAWhile';
import { unconfirmedRequests } from './unconfirmedRequests';

interface Sending<Seen, Made> {
  /**
   * Reads what already exists of the kind that the request creates. For a payment, the result is stored as JSON, so it
   * must be plain data.
   */
  look: () => Promise<Seen>;
  /** Compares two results of `look`, and returns what an earlier attempt has created, if it went through. */
  find: (before: Seen, now: Seen) => Made | undefined | Promise<Made | undefined>;
  send: () => Promise<Made>;
  /** Runs before a new request, which isn't sent if this rejects. */
  checkNew?: () => Promise<unknown>;
  /**
   * If true, the request is remembered across reloads until `onSeen`. After a lost response, `look` is repeated for
   * some seconds before `sendOnce` fails.
   */
  isPayment?: boolean;
}

/** Whether reading was refused. In some deployments users may not read the records that their requests create. */
const isForbidden = (failure: unknown) =>
  failure instanceof APIErrorWrapper
    ? failure.status === StatusCode.PERMISSION_DENIED
    : String((failure as { code?: unknown }).code).endsWith('permission-denied');

/** The latest running attempt for each key. */
const running = new Map<string, Promise<unknown>>();

const tryOnce = async <Seen, Made>(
  key: string,
  { look, find, send, checkNew, isPayment = false }: Sending<Seen, Made>,
  isLatest: () => boolean,
) => {
  const seen = await look().catch(async (failure) => {
    if (isForbidden(failure)) return undefined;
    // If `look` fails on the server, the request is sent anyway, unless it's a payment or an earlier response was lost.
    const waits = isPayment || (await unconfirmedRequests.find(key))?.trace !== undefined;
    if (failure instanceof APIErrorWrapper && !waits) return undefined;
    throw failure;
  });
  const unconfirmed = await unconfirmedRequests.find(key);
  const before = unconfirmed ? (unconfirmed.trace as Seen | undefined) : seen;
  const findMade = async (now: Seen | undefined) =>
    before === undefined || now === undefined ? undefined : find(before, now);
  if (unconfirmed && (before === undefined || seen === undefined)) {
    await unconfirmedRequests.forget(key);
    throw new Error('Your last try may have gone through. Please make sure before you try again.');
  }
  const earlier = unconfirmed && (await findMade(seen));
  if (earlier === undefined) await checkNew?.();
  await unconfirmedRequests.keep(key, before, isPayment);
  // Does nothing while a newer attempt runs, because that one must still find this result.
  const onSeen = async () => running.has(key) || unconfirmedRequests.see(key, before);
  try {
    const made = earlier ?? (await send());
    if (!isPayment && isLatest()) await unconfirmedRequests.forget(key);
    return { made, isFromEarlierTry: earlier !== undefined, onSeen };
  } catch (failure) {
    if (isRefusal(failure)) {
      // The refusal says nothing about an earlier attempt, which may still go through.
      if (!unconfirmed) await unconfirmedRequests.forget(key);
    } else if (isPayment) {
      const made = await pollForAWhile(async () => findMade(await look()));
      if (made !== undefined) return { made, isFromEarlierTry: false, onSeen };
    }
    throw failure;
  }
};

/**
 * Sends a request that creates something, but only once if a response is lost. Attempts with the same key run one after
 * the other. After a lost response, the next attempt first looks for what the earlier one has created, and returns
 * that. If it isn't allowed to look, it fails with a warning, and only a further attempt sends the request again.
 * Different requests need different keys, unless `find` updates what the earlier attempt has created.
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
