import { requireWebAddress } from '@/services/linking/requireWebAddress';
import type { openWebPage as openOnPhone } from './openWebPage';

// "noopener": the page must not get access to the app's window.
export const openWebPage: typeof openOnPhone = async (url, size) => {
  const place = size ? `,popup,width=${size.width},height=${size.height}` : '';
  window.open(requireWebAddress(url, location.href), '_blank', `noopener${place}`);
};
