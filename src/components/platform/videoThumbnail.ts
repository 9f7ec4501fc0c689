import { File } from 'expo-file-system';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { Platform } from 'react-native';

let latest: Promise<unknown> | undefined;

/** A picture of a film's beginning, as the address of a local file. */
export const videoThumbnail = async (uri: string) => {
  const make = () => getThumbnailAsync(uri, { quality: 0.8 });
  // An iPhone makes them in the one queue of Expo's modules. One at a time, they let others in between.
  const thumbnail = Platform.OS === 'ios' && latest ? latest.then(make, make) : make();
  latest = thumbnail;
  return (await thumbnail).uri;
};

/** The system clears the cache whenever it needs the room. */
export const videoThumbnailExists = (thumbnail: string) => new File(thumbnail).exists;
