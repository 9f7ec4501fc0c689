import { getThumbnailAsync } from 'expo-video-thumbnails';

/** A picture of a film's beginning, as the address of a local file. */
export const videoThumbnail = async (uri: string) => (await getThumbnailAsync(uri, { quality: 0.8 })).uri;
