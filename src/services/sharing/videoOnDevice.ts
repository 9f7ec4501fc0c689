import { randomUUID } from 'expo-crypto';

/** Resolves to the URI of the video's file on this device. Downloads a video from the web first. */
export const videoOnDevice = async (uri: string) => {
  if (!/^https?:\/\//.test(uri)) return uri;
  const { File, Paths } = await import('expo-file-system');
  const file = new File(Paths.cache, `kestrix_shareVideo_${randomUUID()}.mp4`);
  return (await File.downloadFileAsync(uri, file)).uri;
};
