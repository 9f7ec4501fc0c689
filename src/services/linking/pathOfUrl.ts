import { config } from '@/services/environment';

/** "/profile/u1?tab=clips" of a link that begins with the web address or with the app's own scheme. */
export const pathOfUrl = (url: string): string => {
  const prefix = [`${config.scheme}://`, config.url].find((start) => url.startsWith(start));
  return prefix ? url.slice(prefix.length).replace(/^\/*/, '/').replace(/#.*/, '') : url;
};
