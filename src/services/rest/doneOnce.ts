import { isDoneAlready } from './isDoneAlready';
import { isRefusal } from './isRefusal';

/** Tries without an answer. They outlast the page: its user may begin anew. */
const unanswered = new Set<string>();

/** For what the server refuses to do twice: done by an earlier try whose answer was lost, it counts as done. */
export const doneOnce = async (key: string, send: () => Promise<unknown>) => {
  try {
    await send();
  } catch (failure) {
    if (!isRefusal(failure)) unanswered.add(key);
    if (!isDoneAlready(failure) || !unanswered.has(key)) throw failure;
  }
  unanswered.delete(key);
};
