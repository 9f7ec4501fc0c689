import { isDoneAlready } from './isDoneAlready';
import { isRefusal } from './isRefusal';

/** Keys of the requests without a response. Kept outside the page, as the user may close it and try again. */
const unconfirmed = new Set<string>();

/**
 * Sends a request that the server refuses to carry out twice. That refusal counts as success if an earlier response was
 * lost.
 */
export const doneOnce = async (key: string, send: () => Promise<unknown>) => {
  try {
    await send();
  } catch (failure) {
    if (!isRefusal(failure)) unconfirmed.add(key);
    if (!isDoneAlready(failure) || !unconfirmed.has(key)) throw failure;
  }
  unconfirmed.delete(key);
};
