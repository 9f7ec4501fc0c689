import { CancelError } from '@/services/errors/CancelError';
import { copyShareLink } from './copyShareLink';
import type { share as openOnPhone } from './share';

/** Copies the link if the browser has no share sheet, or fails to open it. */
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
