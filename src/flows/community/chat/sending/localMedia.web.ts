import type * as Native from './localMedia';

// A browser sends a picture as it is, and a video without a thumbnail.

export const shrinkPicture: typeof Native.shrinkPicture = async (picture) => picture;

export const makeVideoThumbnail: typeof Native.makeVideoThumbnail = async () => undefined;
