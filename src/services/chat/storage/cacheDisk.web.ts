import type * as Native from './cacheDisk';

const FILES = 'files';

const resultOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;
const openDatabase = async () => {
  const request = indexedDB.open('file-cache');
  request.onupgradeneeded = () => request.result.createObjectStore(FILES);
  const opened = await resultOf(request);
  // The browser may close the database, as when the user clears the site's data. The next access reopens it.
  opened.onclose = () => {
    database = undefined;
  };
  return opened;
};

const withFiles = async <Result>(
  mode: IDBTransactionMode,
  act: (files: IDBObjectStore) => IDBRequest<Result>,
) => {
  database ??= openDatabase();
  return resultOf(act((await database).transaction(FILES, mode).objectStore(FILES)));
};

/** A browser has no cache directory: each file is one entry of a database, under its path. */
export const cacheDisk: typeof Native.cacheDisk = {
  uriOf: (path) => path,
  read: (uri) => withFiles('readonly', (files) => files.get(uri)),
  write: async (uri, text) => void (await withFiles('readwrite', (files) => files.put(text, uri))),
  delete: (uri) => withFiles('readwrite', (files) => files.delete(uri)),
};
