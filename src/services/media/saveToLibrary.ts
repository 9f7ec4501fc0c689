import { randomUUID } from 'expo-crypto';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { base64EncodedDataFromDataURI } from './base64EncodedDataFromDataURI';
import { extFromMimeType } from './mimeTypes';

export type MediaSource =
  | { type: 'dataUri'; dataUri: string }
  | { type: 'buffer'; buffer: Uint8Array; mimeType: string }
  | { type: 'url'; url: string; mimeType?: string }
  | { type: 'localFileUri'; fileUri: string };

const randomName = (length: number) => (randomUUID() + randomUUID()).replaceAll('-', '').slice(0, length);

const extensionOfData = (mimeType: string) => {
  if (/video/i.test(mimeType)) return '.mp4';
  return /jpe?g/.test(mimeType) ? '.jpeg' : '.png';
};

const extensionOfUrl = (url: string, mimeType: string | undefined) => {
  const inPath = /\.[^./]+$/.exec(new URL(url).pathname)?.[0];
  if (inPath) return inPath;
  if (!mimeType) throw new Error('file extension is unknown, please specify via dataSource.mimeType');
  const known = extFromMimeType(mimeType);
  if (!known) throw new Error('Cannot get file extension of the resource!');
  return known;
};

const copyToCache = async (source: Exclude<MediaSource, { type: 'localFileUri' }>) => {
  const { File, Paths } = await import('expo-file-system');
  if (source.type === 'url') {
    const place = new File(Paths.cache, randomName(21) + extensionOfUrl(source.url, source.mimeType));
    return File.downloadFileAsync(source.url, place);
  }
  const [data, mimeType] =
    source.type === 'buffer'
      ? [source.buffer, source.mimeType]
      : base64EncodedDataFromDataURI(source.dataUri);
  const file = new File(Paths.cache, randomName(64) + extensionOfData(mimeType));
  file.write(data, typeof data === 'string' ? { encoding: 'base64' } : undefined);
  return file;
};

const saveFile = async (uri: string) => {
  const library = await import('expo-media-library/legacy');
  const writeOnly = true;
  const { granted, canAskAgain } = await library.getPermissionsAsync(writeOnly);
  const isAllowed = granted || (canAskAgain && (await library.requestPermissionsAsync(writeOnly)).granted);
  if (!isAllowed) return { status: 'unauthorized' as const };
  await library.saveToLibraryAsync(uri);
  return { status: 'ok' as const };
};

/** Puts a photo or video into the phone's library. A refused permission is a result, not a failure. */
export const saveToLibrary = async (source: MediaSource) => {
  if (source.type === 'localFileUri') return saveFile(source.fileUri);
  const copy = await copyToCache(source);
  try {
    return await saveFile(copy.uri);
  } finally {
    try {
      copy.delete();
    } catch (failure) {
      onErrorIgnore(failure);
    }
  }
};
