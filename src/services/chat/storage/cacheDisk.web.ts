import { retry } from '@/services/async/retry';
import type * as Native from './cacheDisk';

const FILES = 'files';

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

const withFiles = async <Result>(
  mode: IDBTransactionMode,
  act: (files: IDBObjectStore) => IDBRequest<Result>,
) => {
  // Opened for each access: the browser may close an open database, as when the user clears the site's data.
  const opening = indexedDB.open('file-cache');
  opening.onupgradeneeded = () => opening.result.createObjectStore(FILES);
  const database = await resultOf(opening);
  try {
    return await resultOf(act(database.transaction(FILES, mode).objectStore(FILES)));
  } finally {
    database.close();
  }
};

/** A browser has no cache directory: each file is one entry of a database, under its path. */
export const cacheDisk: typeof Native.cacheDisk = {
  uriOf: (path) => path,
  // Tries twice: a file that can't be read counts as missing, and the next save would overwrite its unsent messages.
  read: (uri) =>
    retry(
      () => withFiles('readonly', (files) => files.get(uri)),
      2,
      () => 0,
    ),
  write: async (uri, text) => void (await withFiles('readwrite', (files) => files.put(text, uri))),
  delete: (uri) => withFiles('readwrite', (files) => files.delete(uri)),
};
