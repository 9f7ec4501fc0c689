import type * as Native from './localFile';

/** Fails if the file has changed on the disk, or comes from a page that has been closed or reloaded. */
const readFile = async (uri: string) => {
  try {
    return await (await fetch(uri)).blob();
  } catch {
    throw new Error('This file can no longer be read. Please choose it again.');
  }
};

export const openLocalFile: typeof Native.openLocalFile = async (uri) => {
  const file = await readFile(uri);
  return {
    // A recording's type also lists its codecs, as in "video/webm;codecs=vp9".
    kind: file.type.split(/[/;]/)[1],
    sendTo: (place, metadata) => place.put(file, metadata),
  };
};

export const withPlaceholder: typeof Native.withPlaceholder = async (address) => address;
