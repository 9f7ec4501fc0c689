import { parseUrl } from './parseUrl';

/** Throws for a URL that would run code or open another app: some URLs come from other users. */
export const requireWebAddress = (url: string, base?: string): string => {
  const address = parseUrl(url, base);
  if (!address || !/^https?:$/.test(address.protocol))
    throw new Error('This link does not lead to a web page.');
  return address.href;
};
