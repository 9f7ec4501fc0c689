import { File } from 'expo-file-system';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { Platform } from 'react-native';

let latest: Promise<unknown> | undefined;

/** Creates a picture of the beginning of a video. Resolves to the URI of a local file. */
export const videoThumbnail = async (uri: string) => {
  const make = () => getThumbnailAsync(uri, { quality: 0.8 });
  // On iPhones this blocks the one queue of all Expo modules. One thumbnail at a time lets other calls in between.
  const thumbnail = Platform.OS === 'ios' && latest ? latest.then(make, make) : make();
  latest = thumbnail;
  return (await thumbnail).uri;
};

/** Whether the file still exists: the system may delete cached files when it runs out of space. */
export const videoThumbnailExists = (thumbnail: string) => new File(thumbnail).exists;
