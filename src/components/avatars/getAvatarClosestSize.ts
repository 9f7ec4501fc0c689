import type { ImageSize } from '@/components/images/imageSizes';
import { avatarImageSizeConsts } from './avatarImageSizeConsts';

/**
 * Returns the next larger standard size, so that most avatars come from the cache. The largest avatars keep their own
 * size.
 */
export const getAvatarClosestSize = (size: number): ImageSize => {
  const side = Object.values(avatarImageSizeConsts).find((standard) => size < standard) ?? size;
  return { width: side, height: side };
};
