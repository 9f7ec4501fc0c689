import { compressVideoFile } from './compressVideoFile';
import { saveToLibrary } from './saveToLibrary';

/** What a phone does with its media files. Its native packages load on first use. */
export const MediaService = { shared: { compressVideoFile, saveToLibrary } };
