const HEAD = 8;
/**
 * The top-level boxes of a playable video. All others count as metadata, such as those of Samsung's phones. A file that
 * starts with another box has another format.
 */
const playing = ['ftyp', 'moov', 'mdat', 'moof', 'mfra', 'sidx', 'styp', 'free', 'skip', 'wide'];
const metadata = ['udta', 'meta', 'uuid'];
const holders = ['moov', 'trak'];
/** Some cameras append more metadata than fits into a phone's memory at once, so it's overwritten in pieces. */
const PIECE = 2 ** 20;

interface MetadataBox {
  at: number;
  size: number;
}

const inPieces = ({ at, size }: MetadataBox): MetadataBox[] =>
  size < 2 * PIECE
    ? [{ at, size }]
    : [{ at, size: PIECE }, ...inPieces({ at: at + PIECE, size: size - PIECE })];

/** Returns an empty box of this size, which players skip. */
export const freeSpace = (size: number) => {
  const space = new Uint8Array(size);
  new DataView(space.buffer).setUint32(0, size);
  space.set([0x66, 0x72, 0x65, 0x65], 4);
  return space;
};

/**
 * Finds the boxes of an MP4 or QuickTime video that may contain its location. Overwrite them with free space of the
 * same size, so that all other data stays at its offset. `read` returns the 16 bytes at an offset, since a video may be
 * larger than the memory.
 */
export const findVideoMetadata = async (
  read: (at: number) => Uint8Array | Promise<Uint8Array>,
  end: number,
  start = 0,
): Promise<MetadataBox[]> => {
  const found: MetadataBox[] = [];
  for (let at = start; at + HEAD <= end; ) {
    const head = await read(at);
    const view = new DataView(head.buffer, head.byteOffset, head.byteLength);
    const type = String.fromCharCode(...head.subarray(4, HEAD));
    const short = view.getUint32(0);
    const isLong = short === 1;
    const statedSize = isLong ? view.getUint32(HEAD) * 2 ** 32 + view.getUint32(HEAD + 4) : short || end - at;
    const isWhole = statedSize >= HEAD && at + statedSize <= end;
    const isMetadata = start ? metadata.includes(type) : !playing.includes(type);
    if (isMetadata && !at) return [];
    const size = isWhole ? statedSize : end - at;
    if (isMetadata) found.push(...inPieces({ at, size }));
    else if (isWhole && holders.includes(type))
      found.push(...(await findVideoMetadata(read, at + size, at + (isLong ? 2 * HEAD : HEAD))));
    at += size;
  }
  return found;
};
