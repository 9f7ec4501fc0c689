import { PixelRatio } from 'react-native';
import { appEnvironment } from '@/services/environment';
import type { ImageSize } from './imageSizes';

export const scale = PixelRatio.get();

const resizedUrls = new Map<string, string>();

/** The address of a copy that has just the pixels of this size. */
export const imageResize = (url: string | null | undefined, { width, height }: ImageSize) => {
  if (typeof url !== 'string') return undefined;
  const endpoint = appEnvironment.imageResizeEndpoint;
  if (!endpoint || !url.startsWith('http') || url.includes('.gif') || url.includes(endpoint)) return url;

  const query = Object.entries({ url, width: width * scale, height: height * scale });
  const resized = `${endpoint}?${query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
  resizedUrls.set(url, resized);
  return resized;
};

/** The copy that another screen has shown last, so that it comes from the cache. */
export const cachedResizedImage = (url: string) => resizedUrls.get(url) ?? url;
