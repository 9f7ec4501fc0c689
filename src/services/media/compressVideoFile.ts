import { getThumbnailAsync } from 'expo-video-thumbnails';
import type { VideoCompression } from '@/domain/publicConfig/PublicConfig';
import { isDebugEnabled, makeDebug } from '@/services/debug';

export interface CompressionSettings extends VideoCompression {
  onProgress?: (progress: number) => void;
}

const debug = makeDebug('media-service', isDebugEnabled('mediaService'));

const RESOLUTION_LADDER = [270, 360, 480, 640, 720, 854, 960, 1080, 1280, 1440, 1920, 3840];

/** The video's height at a width of `resolution`, rounded down to a step of the ladder. */
const sizeAt = (resolution: number, { width, height }: { width: number; height: number }) => {
  const size = Math.round((resolution * height) / width);
  return RESOLUTION_LADDER.findLast((rung) => rung <= size) ?? size;
};

/** Resolves to the URI of a compressed copy. */
export const compressVideoFile = async (uri: string, settings: CompressionSettings = {}) => {
  const { method = 'manual', resolution, onProgress } = settings;
  const { Video } = await import('react-native-compressor');
  let { maxSize = 1080 } = settings;
  if (resolution) {
    // Phones store portrait videos as landscape ones with a rotation. A thumbnail is rotated already, so use its size.
    const picture = await getThumbnailAsync(uri);
    debug('picture: %o', picture);
    maxSize = sizeAt(Number(resolution), picture);
  }
  debug('size: %d', maxSize);
  const output = await Video.compress(uri, { compressionMethod: method, maxSize }, onProgress);
  debug('output: %s', output);
  return output;
};
