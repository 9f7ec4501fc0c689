const ORIENTATION = 0x0112;
const UPRIGHT = 1;

const viewOf = ({ buffer, byteOffset, byteLength }: Uint8Array) =>
  new DataView(buffer, byteOffset, byteLength);
const textOf = (bytes: Uint8Array) => String.fromCharCode(...bytes);
const bytesOf = (text: string) => Uint8Array.from(text, (letter) => letter.charCodeAt(0));

const joined = (parts: Uint8Array[]) => {
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
};

/** The orientation in a picture's Exif data, from 1 to 8. */
const orientationIn = (exif: Uint8Array) => {
  const view = viewOf(exif);
  const isLittle = textOf(exif.subarray(0, 2)) === 'II';
  const list = exif.length < 8 ? exif.length : view.getUint32(4, isLittle);
  const count = list + 2 <= exif.length ? view.getUint16(list, isLittle) : 0;
  const end = Math.min(list + 2 + 12 * count, exif.length);
  for (let entry = list + 2; entry + 12 <= end; entry += 12)
    if (view.getUint16(entry, isLittle) === ORIENTATION) return view.getUint16(entry + 8, isLittle);
  return UPRIGHT;
};

/** Exif data that has only the orientation. */
const exifWith = (orientation: number) =>
  bytesOf(`MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0${String.fromCharCode(orientation)}\0\0\0\0\0\0`);

const checksum = (bytes: Uint8Array) => {
  let sum = -1;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = sum & 1 ? (sum >>> 1) ^ 0xedb88320 : sum >>> 1;
  }
  return ~sum >>> 0;
};

/** Whether a metadata segment is needed for the colours: JFIF's, a colour profile's or Adobe's. */
const isForColours = (marker: number, content: string) =>
  marker === 0xe0 || marker === 0xee || (marker === 0xe2 && content.startsWith('ICC_PROFILE'));
const isMetadata = (marker: number) => (marker >= 0xe0 && marker <= 0xef) || marker === 0xfe;

const cleanJpeg = (photo: Uint8Array) => {
  const view = viewOf(photo);
  const kept: Uint8Array[] = [];
  let from = 0;
  let at = photo.indexOf(0xff, 2);
  while (at >= 0 && at + 4 <= photo.length) {
    const marker = photo[at + 1] ?? 0;
    // Drop everything after the end: phones append further pictures and videos there, with metadata of their own.
    if (marker === 0xd9) return joined([...kept, photo.subarray(from, at + 2)]);
    let next = at + 1;
    if (marker > 1 && marker < 0xff && (marker < 0xd0 || marker > 0xd8)) {
      next = at + 2 + view.getUint16(at + 2);
      const content = textOf(photo.subarray(at + 4, Math.min(next, at + 16)));
      if (isMetadata(marker) && !isForColours(marker, content)) {
        kept.push(photo.subarray(from, at));
        const orientation = content.startsWith('Exif')
          ? orientationIn(photo.subarray(at + 10, next))
          : UPRIGHT;
        if (orientation !== UPRIGHT) kept.push(bytesOf('\xff\xe1\0\x22Exif\0\0'), exifWith(orientation));
        from = next;
      }
    }
    at = photo.indexOf(0xff, next);
  }
  return joined([...kept, photo.subarray(from)]);
};

const pngChunk = (type: string, content: Uint8Array) => {
  const chunk = joined([new Uint8Array(4), bytesOf(type), content, new Uint8Array(4)]);
  viewOf(chunk).setUint32(0, content.length);
  viewOf(chunk).setUint32(chunk.length - 4, checksum(chunk.subarray(4, -4)));
  return chunk;
};

const cleanPng = (photo: Uint8Array) => {
  const view = viewOf(photo);
  const kept = [photo.subarray(0, 8)];
  for (let at = 8, next = at; at + 12 <= photo.length; at = next) {
    next = at + 12 + view.getUint32(at);
    const type = textOf(photo.subarray(at + 4, at + 8));
    const orientation = type === 'eXIf' ? orientationIn(photo.subarray(at + 8, next - 4)) : UPRIGHT;
    if (orientation !== UPRIGHT) kept.push(pngChunk(type, exifWith(orientation)));
    else if (!['eXIf', 'tEXt', 'iTXt', 'zTXt'].includes(type)) kept.push(photo.subarray(at, next));
  }
  return joined(kept);
};

const cleanWebp = (photo: Uint8Array) => {
  const view = viewOf(photo);
  const kept = [photo.subarray(0, 12)];
  for (let at = 12, next = at; at + 8 <= photo.length; at = next) {
    const length = view.getUint32(at + 4, true);
    next = at + 8 + length + (length % 2);
    const type = textOf(photo.subarray(at, at + 4));
    if (!['EXIF', 'XMP '].includes(type)) kept.push(photo.subarray(at, next));
  }
  const clean = joined(kept);
  viewOf(clean).setUint32(4, clean.length - 8, true);
  // The first chunk has flags for the Exif and XMP chunks, which are gone now.
  if (textOf(clean.subarray(12, 16)) === 'VP8X') clean[20] = (clean[20] ?? 0) & ~0x0c;
  return clean;
};

/**
 * Removes the metadata from a JPEG, PNG or WebP picture: it may contain the location, and everybody can read an
 * uploaded picture. The pixels and the colour data stay, and in a JPEG or PNG the orientation too.
 */
export const withoutMetadata = (photo: Uint8Array<ArrayBuffer>) => {
  const head = textOf(photo.subarray(0, 12));
  if (head.startsWith('\xff\xd8')) return cleanJpeg(photo);
  if (head.startsWith('\x89PNG')) return cleanPng(photo);
  if (/^RIFF.{4}WEBP/s.test(head)) return cleanWebp(photo);
  return photo;
};
