import { compressIfConfigured } from '@/services/media/compressIfConfigured';
import type { CompressionSettings } from '@/services/media/compressVideoFile';
import { whileAwake } from '@/services/media/whileAwake';
import { type FileToPut, putFile } from './putFile';

/** Uploads a file to a URL that the clips service has provided. */
export const uploadToS3PreSignedUrl = async ({
  compression,
  ...file
}: FileToPut & { compression?: CompressionSettings }) =>
  whileAwake(async () => {
    const localFileUri = await compressIfConfigured(file.localFileUri, compression);
    if (!(await putFile({ ...file, localFileUri }))) throw new Error('Error upload video file');
  });
