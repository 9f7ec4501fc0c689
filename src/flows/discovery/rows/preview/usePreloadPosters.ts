import { Image } from 'expo-image';
import { useEffect } from 'react';
import { cachedResizedImage } from '@/components/images/imageResize';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Preloads the pictures of shows that the viewer may select next. */
export const usePreloadPosters = (shows: (CurrentShow | undefined)[]) => {
  const pictures = shows
    .filter(isNotNull)
    .map((show) => showInfo(show).background)
    .filter(isNotNull);
  const key = pictures.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new array with the same pictures doesn't matter
  useEffect(() => {
    Image.prefetch(pictures.map(cachedResizedImage)).catch(onErrorIgnore);
  }, [key]);
};
