import type { openComposer as openOnPhone } from './openComposer';

// Not `window.open`: the mail or text app opens, and an empty browser window would stay behind.
export const openComposer: typeof openOnPhone = async (address) => {
  location.href = address;
};
