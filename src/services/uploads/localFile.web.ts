import type * as Native from './localFile';

export const openLocalFile: typeof Native.openLocalFile = async (uri) => {
  const file = await (await fetch(uri)).blob();
  return {
    kind: file.type.split('/')[1],
    sendTo: (place, metadata) => place.put(file, metadata),
  };
};

export const withPlaceholder: typeof Native.withPlaceholder = async (address) => address;
