import { isWithinApp } from './isWithinApp';
import type { openWhenKnown as openOnPhone } from './openWhenKnown';
import { requireWebAddress } from './requireWebAddress';

/** Safari opens a window only within the press: it comes empty, and gets its page later. */
export const openWhenKnown: typeof openOnPhone = async (address) => {
  const opened = isWithinApp() ? window : window.open('', '_blank');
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
