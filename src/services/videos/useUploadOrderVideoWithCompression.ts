import { Platform } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { MediaService } from '@/services/media/MediaService';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';
import { uploadFile } from '@/services/uploads/uploadFile';

const debug = makeDebug('order-videos', true);

/** Uploads a recorded review or thank-you and gives its address. A film that can't be compressed goes as it is. */
export const useUploadOrderVideoWithCompression = () => {
  const { compression = {} } = useVideoConfig().order_videos ?? {};
  const compress = (uri: string) =>
    MediaService.shared.compressVideoFile(uri, compression).catch((failure) => {
      debug.error('error compress order video: ', failure);
      return uri;
    });
  return usePersistFn(async (uri: string) => {
    const isCompressed = Platform.OS !== 'web' && Object.keys(compression).length > 0;
    return uploadFile({ uri: isCompressed ? await compress(uri) : uri, type: 'video' });
  });
};
