import { Platform } from 'react-native';
import { makeDebug } from '@/services/debug';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import type { CompressionSettings } from './compressVideoFile';
import { MediaService } from './MediaService';

const debug = makeDebug('uploads');
const keepsCompressedCopies = safeMarkDevFlag(false);

/** Compresses a video. Returns the original in browsers, without any settings, and when the compression fails. */
export const compressIfConfigured = async (uri: string, settings: CompressionSettings = {}) => {
  if (Platform.OS === 'web' || !Object.keys(settings).length) return uri;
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
