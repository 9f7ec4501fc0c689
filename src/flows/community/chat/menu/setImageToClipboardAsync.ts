import { setImageAsync } from 'expo-clipboard';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { File, Paths } from 'expo-file-system';
import { ensureCacheDirectoryExists } from '@/services/chat/storage/cacheDisk';

/** Downloads the picture, unless it is in the cache already. */
const cachedCopyOf = async (address: string) => {
  const [extension = ''] = /\.[^./]*$/.exec(new URL(address).pathname) ?? [];
  const file = new File(
    Paths.cache,
    (await digestStringAsync(CryptoDigestAlgorithm.MD5, address)) + extension,
  );
  if (!file.exists) {
    ensureCacheDirectoryExists(Paths.cache.uri);
    await File.downloadFileAsync(address, file);
  }
  return file;
};

/** `address` is the path or URI of a local file, or a picture's URL. */
export const setImageToClipboardAsync = async (address: string) => {
  const uri = address.startsWith('/') ? `file://${address}` : address;
  const file = uri.startsWith('file:///') ? new File(uri) : await cachedCopyOf(uri);
  await setImageAsync(await file.base64());
};
