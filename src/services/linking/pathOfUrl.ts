import { config } from '@/services/environment';

/** Returns the path and query of a link to the website or to the app's own scheme, and any other URL unchanged. */
export const pathOfUrl = (url: string): string => {
  const prefix = [`${config.scheme}://`, config.url].find((start) => url.startsWith(start));
  return prefix ? url.slice(prefix.length).replace(/^\/*/, '/').replace(/#.*/, '') : url;
};
