import type * as Native from './MediaService';

const onlyOnPhones = () => Promise.reject(new Error('This works only in the app.'));

/** A browser has neither a compressor nor a photo library, and callers don't ask it for them. */
export const MediaService: typeof Native.MediaService = {
  shared: { compressVideoFile: onlyOnPhones, saveToLibrary: onlyOnPhones },
};
