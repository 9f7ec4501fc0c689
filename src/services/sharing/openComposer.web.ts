import type { openComposer as openOnPhone } from './openComposer';

// A window of its own would stay behind, empty.
export const openComposer: typeof openOnPhone = async (address) => {
  location.href = address;
};
