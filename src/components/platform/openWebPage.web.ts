import type { openWebPage as openOnPhone } from './openWebPage';
import { requireWebAddress } from './requireWebAddress';

// "noopener": the page must not reach back into the app.
export const openWebPage: typeof openOnPhone = async (url, size) => {
  const place = size ? `,popup,width=${size.width},height=${size.height}` : '';
  window.open(requireWebAddress(url, location.href), '_blank', `noopener${place}`);
};
