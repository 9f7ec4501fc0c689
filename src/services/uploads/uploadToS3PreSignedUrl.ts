import { compressIfConfigured } from '@/services/media/compressIfConfigured';
import type { CompressionSettings } from '@/services/media/compressVideoFile';
import { whileAwake } from '@/services/media/whileAwake';
import { type FileToPut, putFile } from './putFile';

/** Sends a file to an address that the clips service has handed out. */
export const uploadToS3PreSignedUrl = async ({
  compression,
  ...file
}: FileToPut & { compression?: CompressionSettings }) =>
  whileAwake(async () => {
    const localFileUri = await compressIfConfigured(file.localFileUri, compression);
    if (!(await putFile({ ...file, localFileUri }))) throw new Error('Error upload video file');
  });
