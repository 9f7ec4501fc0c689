import { CancelError } from '@/services/errors/CancelError';
import { copyShareLink } from './copyShareLink';
import type { share as openOnPhone } from './share';

/** A browser without a share sheet hands the link to the clipboard. */
export const share: typeof openOnPhone = async ({ url, title, content }) => {
  if (!('share' in navigator)) return copyShareLink(url);
  try {
    await navigator.share({ url, title, text: content });
  } catch (failure) {
    if (failure instanceof DOMException && failure.name === 'AbortError') throw new CancelError();
    return copyShareLink(url);
  }
  return { success: true };
};
