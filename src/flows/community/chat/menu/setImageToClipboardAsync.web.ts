import type * as Native from './setImageToClipboardAsync';

/** A picture reaches the clipboard by way of the cache directory, and a browser has none. */
export const setImageToClipboardAsync: typeof Native.setImageToClipboardAsync = async () => {};
