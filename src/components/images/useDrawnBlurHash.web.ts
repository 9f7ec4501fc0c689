import type { ImageSource } from 'expo-image';
import decode from 'expo-image/src/utils/blurhash/decode';
import { useMemo } from 'react';
import type { useDrawnBlurHash as onPhones } from './useDrawnBlurHash';

/** In pixels. The browser smooths the picture when it enlarges it. */
const SIZE = 32;

/** One for all pictures: a new canvas takes longer than the drawing itself. */
let canvas: HTMLCanvasElement | undefined;

const draw = (blurhash: string): ImageSource => {
  canvas ??= Object.assign(document.createElement('canvas'), { width: SIZE, height: SIZE });
  canvas.getContext('2d')?.putImageData(new ImageData(decode(blurhash, SIZE, SIZE), SIZE), 0, 0);
  return { uri: canvas.toDataURL() };
};

/**
 * Replaces a BlurHash by a small picture of it. expo-image would create a blob of about 70 kB instead, and not free it
 * when the picture unmounts.
 */
export const useDrawnBlurHash: typeof onPhones = (source) => {
  const blurhash = source && typeof source === 'object' && 'blurhash' in source ? source.blurhash : undefined;
  return useMemo(() => (blurhash ? draw(blurhash) : undefined), [blurhash]) ?? source;
};
