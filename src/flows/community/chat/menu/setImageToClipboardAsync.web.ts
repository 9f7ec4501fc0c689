import type * as Native from './setImageToClipboardAsync';

/** Does nothing: copying a picture needs the cache directory, which browsers don't have. */
export const setImageToClipboardAsync: typeof Native.setImageToClipboardAsync = async () => {};
