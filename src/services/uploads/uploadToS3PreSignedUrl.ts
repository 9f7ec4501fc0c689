import { Platform } from 'react-native';
import { makeDebug } from '@/services/debug';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import type { CompressionSettings } from '@/services/media/compressVideoFile';
import { MediaService } from '@/services/media/MediaService';
import { type FileToPut, putFile } from './putFile';

export interface PreSignedUpload extends FileToPut {
  compression?: CompressionSettings;
}

const debug = makeDebug('uploads');
const keepsCompressedCopies = safeMarkDevFlag(false);

/** The video as it was recorded when it can't be compressed. */
const compress = async (uri: string, settings: CompressionSettings | undefined) => {
  try {
    const start = Date.now();
    const fileUri = await MediaService.shared.compressVideoFile(uri, settings);
    debug('compressed in %d ms', Date.now() - start);
    if (keepsCompressedCopies) await MediaService.shared.saveToLibrary({ type: 'localFileUri', fileUri });
    return fileUri;
  } catch (failure) {
    debug.error('Failed to compress video: %s', failure);
    return uri;
  }
};

/** Sends a file to an address that the clips service has handed out. */
export const uploadToS3PreSignedUrl = async ({
  shouldCompress = false,
  compression,
  ...file
}: PreSignedUpload & { shouldCompress?: boolean }) => {
  const localFileUri =
    shouldCompress && Platform.OS !== 'web'
      ? await compress(file.localFileUri, compression)
      : file.localFileUri;
  if (!(await putFile({ ...file, localFileUri }))) throw new Error('Error upload video file');
};
