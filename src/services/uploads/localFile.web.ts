import type * as Native from './localFile';

/** Only what belongs to a page that was closed or loaded anew can't be read. */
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
    // A recording's type goes on with its codecs.
    kind: file.type.split(/[/;]/)[1],
    sendTo: (place, metadata) => place.put(file, metadata),
  };
};

export const withPlaceholder: typeof Native.withPlaceholder = async (address) => address;
