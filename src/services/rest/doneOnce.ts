import { isDoneAlready } from './isDoneAlready';
import { isRefusal } from './isRefusal';

/** Keys of the requests without a response. Kept outside the page, as the user may close it and try again. */
const unanswered = new Set<string>();

/** Sends what the server refuses to do twice. That refusal counts as success if an earlier response was lost. */
export const doneOnce = async (key: string, send: () => Promise<unknown>) => {
  try {
    await send();
  } catch (failure) {
    if (!isRefusal(failure)) unanswered.add(key);
    if (!isDoneAlready(failure) || !unanswered.has(key)) throw failure;
  }
  unanswered.delete(key);
};
