import type * as Native from './removeLocation';
import { findVideoMetadata, freeSpace } from './videoMetadata';
import { withoutMetadata } from './withoutMetadata';

const bytesOf = async (file: Blob) => new Uint8Array(await file.arrayBuffer());

const cleanVideo = async (video: Blob) => {
  const parts: BlobPart[] = [];
  let from = 0;
  const read = (at: number) => bytesOf(video.slice(at, at + 16));
  for (const { at, size } of await findVideoMetadata(read, video.size)) {
    parts.push(video.slice(from, at), freeSpace(size));
    from = at + size;
  }
  return [...parts, video.slice(from)];
};

/**
 * Resolves to the URL of a copy without the location; the user's file stays as it is. Never loads a whole video into
 * memory.
 */
export const removeLocation: typeof Native.removeLocation = async ({ uri, type, file }) => {
  if (!file) return uri;
  const parts = type === 'video' ? await cleanVideo(file) : [withoutMetadata(await bytesOf(file))];
  return URL.createObjectURL(new Blob(parts, { type: file.type }));
};
