import { makeDebug } from '@/services/debug';
import { cacheDisk } from './cacheDisk';

const debug = makeDebug('file-cache');

const uriOf = (path: string) => cacheDisk.uriOf(path.replace(/^\//, ''));

/** Null for a file that is missing or can't be read. */
export const readCachedFileContents = async (path: string) => {
  try {
    const uri = uriOf(path);
    debug('reading cached file %s... ', uri);
    return (await cacheDisk.read(uri)) ?? null;
  } catch {
    return null;
  }
};

export const writeContentsToCachedFile = async (path: string, text: string) => {
  const uri = uriOf(path);
  debug('writing cached file %s... ', uri);
  await cacheDisk.write(uri, text);
};

export const deleteCachedFile = async (path: string, ignoreErrors = false) => {
  const uri = uriOf(path);
  debug('deleting cached file %s... ', uri);
  try {
    await cacheDisk.delete(uri);
  } catch (failure) {
    debug.error('error delete cached file %s: ', uri, failure);
    if (!ignoreErrors) throw failure;
  }
};
