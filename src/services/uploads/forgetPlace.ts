import { File } from 'expo-file-system';

const HEAD = 8;
const FREE = [0x66, 0x72, 0x65, 0x65];
/** Samsung's phones have a box of their own. */
const notes = ['udta', 'meta', 'uuid', 'sefd'];
const holders = ['moov', 'trak'];

/**
 * A film of the library says where it was taken. Its boxes of notes are emptied and become free space, which players skip; no
 * other byte moves. `uri` is the app's own copy.
 */
export const forgetPlace = async (uri: string) => {
  const film = new File(uri).open();
  const clean = (from: number, to: number) => {
    for (let at = from; at + HEAD <= to; ) {
      film.offset = at;
      const head = film.readBytes(2 * HEAD);
      const view = new DataView(head.buffer, head.byteOffset, head.byteLength);
      const type = String.fromCharCode(...head.subarray(4, HEAD));
      const short = view.getUint32(0);
      const isLong = short === 1;
      const size = isLong ? view.getUint32(HEAD) * 2 ** 32 + view.getUint32(HEAD + 4) : short || to - at;
      if (size < HEAD || at + size > to) return;
      if (notes.includes(type) && !isLong) {
        const empty = new Uint8Array(size - 4);
        empty.set(FREE);
        film.offset = at + 4;
        film.writeBytes(empty);
      } else if (holders.includes(type)) clean(at + (isLong ? 2 : 1) * HEAD, at + size);
      at += size;
    }
  };
  try {
    clean(0, film.size ?? 0);
  } finally {
    film.close();
  }
};
