import { Blob as ReadableBlob } from 'node:buffer';
import { toPickedAsset } from './usePickAsset';

// The test environment's own `Blob` can't be read.
globalThis.Blob = ReadableBlob as typeof Blob;
let made: Blob | undefined;
URL.createObjectURL = (file) => {
  made = file as Blob;
  return 'blob:clean';
};

/** The content with which the app continues after the user has picked this file. */
const chosen = async (kind: string, content: Buffer) => {
  const file = new Blob([new Uint8Array(content)], { type: kind }) as File;
  const type = kind.startsWith('video') ? 'video' : 'image';
  const asset = { uri: 'blob:own', type, mimeType: kind, width: 4, height: 3, file } as const;
  expect(await toPickedAsset({ canceled: false, assets: [asset] })).toMatchObject({ uri: 'blob:clean' });
  expect(made?.type).toBe(kind);
  return Buffer.from((await made?.arrayBuffer()) ?? new ArrayBuffer(0));
};

const PLACE = '+51.5007-000.1246/';
const number = (value: number, size = 4) => Buffer.from(value.toString(16).padStart(2 * size, '0'), 'hex');
const bytes = (...parts: (string | Buffer)[]) =>
  Buffer.concat(parts.map((part) => (typeof part === 'string' ? Buffer.from(part, 'latin1') : part)));

// An orientation (rotated by 90 degrees), followed by the location.
const littleExif = bytes('II*\0\x08\0\0\0\x01\0\x12\x01\x03\0\x01\0\0\0\x06\0\0\0\0\0\0\0', PLACE);
const bigExif = bytes('MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06\0\0\0\0\0\0', PLACE);
const TURNED = 'MM\0*\0\0\0\x08\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06';

const segment = (marker: string, ...content: (string | Buffer)[]) =>
  bytes('\xff', marker, number(bytes(...content).length + 2, 2), ...content);
const xmp = segment('\xe1', 'http://ns.adobe.com/xap/1.0/\0', PLACE);
const colours = bytes(segment('\xe0', 'JFIF\0'), segment('\xe2', 'ICC_PROFILE\0'), segment('\xee', 'Adobe'));
// Several scans, a stuffed byte and a restart mark among their pixels.
const pixels = bytes(
  segment('\xda', 'a'),
  'pi\xff\0xe\xff\xd0l',
  segment('\xc4', 'b'),
  segment('\xda', 'c'),
  's\xff\xd9',
);

const chunk = (type: string, ...content: (string | Buffer)[]) =>
  bytes(number(bytes(...content).length), type, ...content, 'sum.');
const webpChunk = (type: string, content: string) =>
  bytes(type, String.fromCharCode(content.length), '\0\0\0', content, content.length % 2 ? '\0' : '');

test.each([
  [
    'a JPEG with several kinds of metadata and a second picture at its end',
    'image/jpeg',
    bytes(
      '\xff\xd8',
      segment('\xe1', 'Exif\0\0', littleExif),
      colours,
      xmp,
      '\xff',
      xmp,
      pixels,
      '\xff\xd8',
      xmp,
    ),
    bytes('\xff\xd8', segment('\xe1', 'Exif\0\0', TURNED, '\0\0\0\0\0\0'), colours, '\xff', pixels),
  ],
  [
    'a truncated JPEG',
    'image/jpeg',
    bytes('\xff\xd8', segment('\xe1', 'Exif\0\0', bigExif), pixels.subarray(0, 7), xmp.subarray(0, 40)),
    bytes('\xff\xd8', segment('\xe1', 'Exif\0\0', TURNED, '\0\0\0\0\0\0'), pixels.subarray(0, 7)),
  ],
  [
    'a PNG',
    'image/png',
    bytes('\x89PNG\r\n\x1a\n', chunk('iTXt', PLACE), chunk('eXIf', bigExif), chunk('IDAT', 'pixels')),
    bytes(
      '\x89PNG\r\n\x1a\n',
      number(26),
      'eXIf',
      TURNED,
      '\0\0\0\0\0\0',
      number(0xd6674b69),
      chunk('IDAT', 'pixels'),
    ),
  ],
  [
    'a WebP',
    'image/webp',
    bytes(
      'RIFF\x40\0\0\0WEBP',
      webpChunk('VP8X', '\x1c\0\0'),
      webpChunk('VP8 ', 'odd'),
      webpChunk('EXIF', PLACE),
    ),
    bytes('RIFF\x1c\0\0\0WEBP', webpChunk('VP8X', '\x10\0\0'), webpChunk('VP8 ', 'odd')),
  ],
  ['an SVG drawing', 'image/svg+xml', bytes('<svg/>'), bytes('<svg/>')],
])('%s contains no location once it is chosen, and looks the same', async (_what, kind, photo, clean) => {
  expect((await chosen(kind, photo)).toString('latin1')).toBe(clean.toString('latin1'));
});

const box = (type: string, ...content: (string | Buffer)[]) =>
  bytes(number(bytes(...content).length + 8), type, ...content);
const free = (size: number) => box('free', Buffer.alloc(size - 8));
const track = box('tkhd', 'turned');
const metadata = box('udta', box('\xa9xyz', PLACE));
const keys = box('meta', box('keys', PLACE));
const longPixels = bytes(number(1), 'mdat', number(0), number(22), 'pixels');

test.each([
  [
    'a video whose metadata comes first',
    bytes(box('ftyp', 'qt  '), box('moov', metadata, box('trak', track, keys), keys), longPixels),
    bytes(
      box('ftyp', 'qt  '),
      box('moov', free(metadata.length), box('trak', track, free(keys.length)), free(keys.length)),
      longPixels,
    ),
  ],
  [
    'a video with metadata after the last box',
    bytes(box('ftyp', 'isom'), longPixels, box('moov', track), box('uuid', PLACE), `\0\0\x30\x0aL${PLACE}`),
    bytes(
      box('ftyp', 'isom'),
      longPixels,
      box('moov', track),
      free(8 + PLACE.length),
      free(5 + PLACE.length),
    ),
  ],
  ['a truncated video', bytes(longPixels.subarray(0, 18)), bytes(longPixels.subarray(0, 18))],
  ['a video of another format', bytes('\x1a\x45\xdf\xa3WebM', PLACE), bytes('\x1a\x45\xdf\xa3WebM', PLACE)],
])('%s keeps the position of every byte that is played', async (_what, film, clean) => {
  expect((await chosen('video/mp4', film)).toString('latin1')).toBe(clean.toString('latin1'));
});
