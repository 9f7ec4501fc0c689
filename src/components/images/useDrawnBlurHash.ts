import type { ImageProps, ImageSource } from 'expo-image';

/** In browsers, replaces a BlurHash by a picture of it. On phones, expo-image draws it. */
export const useDrawnBlurHash = <Source extends ImageProps['source' | 'placeholder']>(
  source: Source,
): Source | ImageSource => source;
