import { isInAppBrowser } from './isInAppBrowser';
import type { openWhenKnown as openOnPhone } from './openWhenKnown';
import { requireWebAddress } from './requireWebAddress';

/** Safari only opens a window directly in the press handler, so open an empty one and load the page later. */
export const openWhenKnown: typeof openOnPhone = async (address) => {
  const opened = isInAppBrowser() ? window : window.open('', '_blank');
  try {
    const page = requireWebAddress(await address);
    if (!opened) throw new Error('Your browser has blocked the window. Please allow it and try again.');
    opened.opener = null;
    opened.location.href = page;
  } catch (failure) {
    if (opened !== window) opened?.close();
    throw failure;
  }
};
