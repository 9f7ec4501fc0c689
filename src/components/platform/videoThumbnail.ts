import { File } from 'expo-file-system';
import { getThumbnailAsync } from 'expo-video-thumbnails';

/** A picture of a film's beginning, as the address of a local file. */
export const videoThumbnail = async (uri: string) => (await getThumbnailAsync(uri, { quality: 0.8 })).uri;

/** The system clears the cache whenever it needs the room. */
export const videoThumbnailExists = (thumbnail: string) => new File(thumbnail).exists;
