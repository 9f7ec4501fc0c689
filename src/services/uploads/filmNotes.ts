const HEAD = 8;
/** A film of another kind begins otherwise. What stands beside these is not played: Samsung's phones put notes there. */
const playing = ['ftyp', 'moov', 'mdat', 'moof', 'mfra', 'sidx', 'styp', 'free', 'skip', 'wide'];
const notes = ['udta', 'meta', 'uuid'];
const holders = ['moov', 'trak'];
/** Some cameras end a film with more notes than fit in a phone's memory at once. */
const PIECE = 2 ** 20;

interface FilmNote {
  at: number;
  size: number;
}

const inPieces = ({ at, size }: FilmNote): FilmNote[] =>
  size < 2 * PIECE
    ? [{ at, size }]
    : [{ at, size: PIECE }, ...inPieces({ at: at + PIECE, size: size - PIECE })];

/** A box that players skip. */
export const freeSpace = (size: number) => {
  const space = new Uint8Array(size);
  new DataView(space.buffer).setUint32(0, size);
  space.set([0x66, 0x72, 0x65, 0x65], 4);
  return space;
};

/**
 * Finds the boxes of an MP4 or QuickTime film that may tell where it was taken. Replaced by free space of their size, they
 * move no other byte. `read` gives the first 16 bytes at a place: a film may be larger than the memory.
 */
export const findFilmNotes = async (
  read: (at: number) => Uint8Array | Promise<Uint8Array>,
  end: number,
  start = 0,
): Promise<FilmNote[]> => {
  const found: FilmNote[] = [];
  for (let at = start; at + HEAD <= end; ) {
    const head = await read(at);
    const view = new DataView(head.buffer, head.byteOffset, head.byteLength);
    const type = String.fromCharCode(...head.subarray(4, HEAD));
    const short = view.getUint32(0);
    const isLong = short === 1;
    const told = isLong ? view.getUint32(HEAD) * 2 ** 32 + view.getUint32(HEAD + 4) : short || end - at;
    const isWhole = told >= HEAD && at + told <= end;
    const isNote = start ? notes.includes(type) : !playing.includes(type);
    if (isNote && !at) return [];
    const size = isWhole ? told : end - at;
    if (isNote) found.push(...inPieces({ at, size }));
    else if (isWhole && holders.includes(type))
      found.push(...(await findFilmNotes(read, at + size, at + (isLong ? 2 * HEAD : HEAD))));
    at += size;
  }
  return found;
};
