import { usePersistFn } from '@/services/async/usePersistFn';
import { compressIfConfigured } from '@/services/media/compressIfConfigured';
import { whileAwake } from '@/services/media/whileAwake';
import { useVideoConfig } from '@/services/publicConfig/useVideoConfig';
import { uploadFile } from '@/services/uploads/uploadFile';

/** Returns a function that uploads a recorded review or thank-you, and resolves to its URL. */
export const useUploadOrderVideoWithCompression = () => {
  const compression = useVideoConfig().order_videos?.compression;
  return usePersistFn((uri: string) =>
    whileAwake(async () => uploadFile({ uri: await compressIfConfigured(uri, compression), type: 'video' })),
  );
};
