import { randomUUID } from 'expo-crypto';

/** The film's file on this device; one from the web is downloaded first. */
export const videoOnDevice = async (uri: string) => {
  if (!/^https?:\/\//.test(uri)) return uri;
  const { File, Paths } = await import('expo-file-system');
  const file = new File(Paths.cache, `kestrix_shareVideo_${randomUUID()}.mp4`);
  return (await File.downloadFileAsync(uri, file)).uri;
};
