import { memoize } from '@/services/async/memoize';
import { makeDebug } from '@/services/debug';

const debug = makeDebug('showcase:animations');

const readAsDataURI = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result === 'data:' ? '' : String(reader.result));
    reader.onerror = () => {
      debug.error('%s', reader.error);
      reject(reader.error);
    };
    reader.readAsDataURL(file);
  });

/** The picture itself as text. A failed fetch is forgotten, so that the next call tries again. */
export const fetchDataURI = memoize(async (address: string) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address} answers ${answer.status}`);
  return readAsDataURI(await answer.blob());
});
