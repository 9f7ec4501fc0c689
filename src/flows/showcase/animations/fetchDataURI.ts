import { memoize } from '@/services/async/memoize';
import { makeDebug } from '@/services/debug';
import { readAsDataURI } from '@/services/media/readAsDataURI';

const debug = makeDebug('showcase:animations');

/** Fetches a picture as a data URI, once for each URL. A failure isn't cached, so the next call tries again. */
export const fetchDataURI = memoize(async (address: string) => {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${address} answers ${response.status}`);
  return readAsDataURI(await response.blob()).catch((failure) => {
    debug.error('%s', failure);
    throw failure;
  });
});
