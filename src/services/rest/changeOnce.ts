import type { DocumentRef } from '@/services/cloud';
import { isRefusal } from './isRefusal';

/**
 * For a request that brings a document into a state: refused because an earlier try, whose answer was lost, has done so
 * already, it counts as done.
 */
export const changeOnce = async <Data>(
  document: DocumentRef<Data>,
  isDone: (data: Data) => boolean,
  send: () => Promise<unknown>,
) => {
  try {
    await send();
  } catch (failure) {
    if (!isRefusal(failure)) throw failure;
    // Whoever can't look is told of the refusal, not of this.
    const data = (await document.get({ source: 'server' }).catch(() => undefined))?.data();
    if (!data || !isDone(data)) throw failure;
  }
};
