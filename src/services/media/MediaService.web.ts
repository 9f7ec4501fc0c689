import type * as Native from './MediaService';

const onlyOnPhones = () => Promise.reject(new Error('This works only in the app.'));

/** Browsers have neither a compressor nor a photo library. Callers check the platform first. */
export const MediaService: typeof Native.MediaService = {
  shared: { compressVideoFile: onlyOnPhones, saveToLibrary: onlyOnPhones },
};
