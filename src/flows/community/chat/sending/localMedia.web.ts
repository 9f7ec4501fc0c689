import { readAsDataURI } from '@/services/media/readAsDataURI';
import type * as Native from './localMedia';

// A browser sends a picture in its own size, and a video without a thumbnail.

/** The address of a chosen file ends with the page; the file itself stays with the message until it is sent. */
export const shrinkPicture: typeof Native.shrinkPicture = async (picture) => {
  const file = await (await fetch(picture.localFileUri)).blob();
  return { ...picture, localFileUri: await readAsDataURI(file) };
};

export const makeVideoThumbnail: typeof Native.makeVideoThumbnail = async () => undefined;
