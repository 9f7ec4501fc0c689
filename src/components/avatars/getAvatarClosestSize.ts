import type { ImageSize } from '@/components/images/imageSizes';
import { avatarImageSizeConsts } from './avatarImageSizeConsts';

/** A few sizes serve all but the largest avatars, so that most come from the cache. */
export const getAvatarClosestSize = (size: number): ImageSize => {
  const side = Object.values(avatarImageSizeConsts).find((standard) => size < standard) ?? size;
  return { width: side, height: side };
};
