import { Image } from 'expo-image';
import { useEffect } from 'react';
import { cachedResizedImage } from '@/components/images/imageResize';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Has the pictures at hand before anybody asks for their shows. */
export const usePreloadPosters = (shows: (CurrentShow | undefined)[]) => {
  const pictures = shows
    .filter(isNotNull)
    .map((show) => showInfo(show).background)
    .filter(isNotNull);
  const key = pictures.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same pictures in another list are no news
  useEffect(() => {
    Image.prefetch(pictures.map(cachedResizedImage)).catch(onErrorIgnore);
  }, [key]);
};
