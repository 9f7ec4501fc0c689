const PIXELS = 0xffda;
const EXIF = 0x45786966;
/** How the blocks begin that may name the place: "Exif", and of Adobe's programs "http" and "Phot". */
const notes = [EXIF, 0x68747470, 0x50686f74];
const ORIENTATION = 0x0112;
/** Names one thing, the way up, in the last byte but seven. */
const upright = [
  0x45, 0x78, 0x69, 0x66, 0, 0, 0x4d, 0x4d, 0, 42, 0, 0, 0, 8, 0, 1, 1, 0x12, 0, 3, 0, 0, 0, 1, 0, 1,
];

/** From 1 to 8. `block` begins with its own length. */
const orientationIn = (block: DataView) => {
  const start = 8;
  const isLittle = block.getUint16(start) === 0x4949;
  const list = start + block.getUint32(start + 4, isLittle);
  const entries = Array.from({ length: block.getUint16(list, isLittle) }, (_, at) => list + 2 + 12 * at);
  const entry = entries.find((place) => block.getUint16(place, isLittle) === ORIENTATION);
  return entry === undefined ? 1 : block.getUint16(entry + 8, isLittle);
};

/** Cameras write into a JPEG where it was taken, and everybody may read what is uploaded: only the way up stays. */
export const withoutPlace = (jpeg: ArrayBuffer) => {
  const bytes = new DataView(jpeg);
  for (let at = 2; bytes.getUint16(at) !== PIXELS; at += 2 + bytes.getUint16(at + 2)) {
    const name = bytes.getUint32(at + 4);
    if (!notes.includes(name)) continue;
    const length = bytes.getUint16(at + 2);
    const orientation = name === EXIF && orientationIn(new DataView(jpeg, at + 2, length));
    const told = new Uint8Array(jpeg, at + 4, length - 2).fill(0);
    if (!orientation) continue;
    told.set(upright);
    told[25] = orientation;
  }
  return jpeg;
};
