import { Platform } from 'react-native';
import { compressIfConfigured } from './compressIfConfigured';
import { MediaService } from './MediaService';
import type { MediaSource } from './saveToLibrary';

let mockSize = { width: 1, height: 1 };
const mockCompress = jest.fn(async (uri: string, _options: object) => {
  if (uri.includes('broken')) throw new Error('This is no video.');
  return 'file:///small.mp4';
});
jest.mock('react-native-compressor', () => ({
  Video: { compress: mockCompress },
  // Phones report this size for portrait videos too, which they store as landscape ones with a rotation.
  getVideoMetaData: async () => ({ width: 1920, height: 1080 }),
}));
jest.mock('expo-video-thumbnails', () => ({ getThumbnailAsync: async () => mockSize }));

const mockCache = new Set<string>();
const mockLibrary: string[] = [];
let mockPermission = { granted: true, canAskAgain: true };
const mockAsk = jest.fn(async () => ({ granted: false }));
jest.mock('expo-crypto', () => ({ randomUUID: require('node:crypto').randomUUID }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache' },
  File: class {
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
    static downloadFileAsync = async (_url: string, file: { write(): void }) => {
      file.write();
      return file;
    };
    write = () => mockCache.add(this.uri);
    delete = () => mockCache.delete(this.uri);
  },
}));
jest.mock('expo-media-library/legacy', () => ({
  getPermissionsAsync: async () => mockPermission,
  requestPermissionsAsync: mockAsk,
  saveToLibraryAsync: async (uri: string) => mockLibrary.push(uri),
}));

const { compressVideoFile, saveToLibrary } = MediaService.shared;

beforeEach(() => {
  jest.clearAllMocks();
  mockLibrary.length = 0;
  mockPermission = { granted: true, canAskAgain: true };
});
afterEach(() => jest.restoreAllMocks());

test.each([
  [{}, 1080, 1920, 1080],
  [{ maxSize: 500 }, 1080, 1920, 500],
  [{ maxSize: 500, resolution: 720 }, 1080, 1920, 1280],
  [{ resolution: '720' }, 1920, 1080, 360],
  [{ resolution: 720 }, 100, 1000, 3840],
  [{ resolution: 720 }, 1920, 480, 180],
])(
  'with the settings %j a video of %i by %i is compressed to a maximum size of %i',
  async (settings, width, height, maxSize) => {
    mockSize = { width, height };
    expect(await compressVideoFile('file:///big.mp4', settings)).toBe('file:///small.mp4');
    expect(mockCompress.mock.calls[0]?.[1]).toEqual({ compressionMethod: 'manual', maxSize });
  },
);

test.each([
  ['ios', 'big', { maxSize: 500 }, 'small'],
  ['ios', 'big', {}, 'big'],
  ['web', 'big', { maxSize: 500 }, 'big'],
  ['ios', 'broken', { maxSize: 500 }, 'broken'],
] as const)(
  'on %s the video "%s" with the settings %j is uploaded as "%s"',
  async (system, name, settings, sent) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.spyOn(console, 'error').mockImplementation();
    expect(await compressIfConfigured(`file:///${name}.mp4`, settings)).toBe(`file:///${sent}.mp4`);
  },
);

test.each<[MediaSource, RegExp]>([
  [{ type: 'url', url: 'https://a.test/v1.2/film.mov?v=1.5' }, /^cache\/\w{21}\.mov$/],
  [{ type: 'url', url: 'https://a.test/v1.2/film', mimeType: 'VIDEO/MP4' }, /^cache\/\w{21}\.mp4$/],
  [{ type: 'dataUri', dataUri: 'data:image/jpeg;base64,AA' }, /^cache\/\w{64}\.jpeg$/],
  [{ type: 'buffer', buffer: new Uint8Array(1), mimeType: 'Video/webm' }, /^cache\/\w{64}\.mp4$/],
  [{ type: 'localFileUri', fileUri: 'file:///mine.png' }, /^file:\/\/\/mine\.png$/],
])('%j is saved to the photo library, and leaves no temporary copy behind', async (source, name) => {
  expect(await saveToLibrary(source)).toEqual({ status: 'ok' });
  expect(mockLibrary).toEqual([expect.stringMatching(name)]);
  expect(mockCache.size).toBe(0);
});

test.each([
  [undefined, 'file extension is unknown, please specify via dataSource.mimeType'],
  ['text/plain', 'Cannot get file extension of the resource!'],
])('a URL without a file extension and with the MIME type %s is not saved', (mimeType, message) =>
  expect(saveToLibrary({ type: 'url', url: 'https://a.test/film', mimeType })).rejects.toThrow(message),
);

test.each([true, false])(
  'nothing is saved without access to the photo library (the system can ask again: %s)',
  async (canAskAgain) => {
    mockPermission = { granted: false, canAskAgain };
    expect(await saveToLibrary({ type: 'url', url: 'https://a.test/a.mp4' })).toEqual({
      status: 'unauthorized',
    });
    expect(mockAsk).toHaveBeenCalledTimes(Number(canAskAgain));
    expect([...mockLibrary, ...mockCache]).toEqual([]);
  },
);
