import { compressVideoFile } from './compressVideoFile';
import { saveToLibrary } from './saveToLibrary';

/** Compresses videos, and saves media to the phone's library. The native packages are loaded on first use. */
export const MediaService = { shared: { compressVideoFile, saveToLibrary } };
