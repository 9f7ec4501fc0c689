import type { DocumentRef } from '@/services/cloud';
import { isRefusal } from './isRefusal';

/**
 * Sends a request that changes a document. If it is refused because an earlier attempt, whose response was lost, has
 * already made the change, it counts as a success.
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
    // If the document can't be read either, the refusal is the failure to report.
    const data = (await document.get({ source: 'server' }).catch(() => undefined))?.data();
    if (!data || !isDone(data)) throw failure;
  }
};
