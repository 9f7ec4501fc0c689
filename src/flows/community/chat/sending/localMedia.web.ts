import { readAsDataURI } from '@/services/media/readAsDataURI';
import type * as Native from './localMedia';

// Browsers send pictures in their original size, and videos without a thumbnail.

/** Replaces the blob URL, which a reload would invalidate, by a data URI that stays with the unsent message. */
export const shrinkPicture: typeof Native.shrinkPicture = async (picture) => {
  const file = await (await fetch(picture.localFileUri)).blob();
  return { ...picture, localFileUri: await readAsDataURI(file) };
};

export const makeVideoThumbnail: typeof Native.makeVideoThumbnail = async () => undefined;
