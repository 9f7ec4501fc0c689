import { PixelRatio } from 'react-native';
import { appEnvironment } from '@/services/environment';
import type { ImageSize } from './imageSizes';

export const scale = PixelRatio.get();

const resizedUrls = new Map<string, string>();

/** Returns the URL of a copy in this size. The size is in layout points, the copy in device pixels. */
export const imageResize = (url: string | null | undefined, { width, height }: ImageSize) => {
  if (typeof url !== 'string') return undefined;
  const endpoint = appEnvironment.imageResizeEndpoint;
  if (!endpoint || !url.startsWith('http') || url.includes('.gif') || url.includes(endpoint)) return url;

  const query = Object.entries({ url, width: width * scale, height: height * scale });
  const resized = `${endpoint}?${query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
  resizedUrls.set(url, resized);
  return resized;
};

/** Returns the URL of the copy that was requested last, so that the picture comes from the cache. */
export const cachedResizedImage = (url: string) => resizedUrls.get(url) ?? url;
