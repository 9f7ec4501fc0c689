import { act, renderHook } from '@testing-library/react-native';
import * as picker from 'expo-image-picker';
import { Platform } from 'react-native';
import { type Cloud, type FileMetadata, provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { PermissionError } from './PermissionError';
import { uploadFile } from './uploadFile';
import { usePickAndUploadAsset } from './usePickAndUploadAsset';
import { usePickAsset } from './usePickAsset';
import { useTakeANewImage } from './useTakeANewImage';

const mockAwake = new Set<string>();
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async (holder: string) => mockAwake.add(holder),
  deactivateKeepAwake: async (holder: string) => mockAwake.delete(holder),
}));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'uuid' }));
jest.mock('expo-image-picker');
jest.mock('@/services/errors/showAlert');
const mockHash = jest.fn(async () => 'LE:h/#');
jest.mock('expo-image', () => ({ Image: { generateBlurhashAsync: () => mockHash() } }));
jest.mock('expo-image-manipulator', () => {
  const drawnAs = (uri: string) => ({
    renderAsync: async () => {
      if (uri === 'broken.jpg') throw new Error('Cannot decode');
      return { saveAsync: async ({ format }: { format: string }) => ({ uri, format, width: 3, height: 4 }) };
    },
  });
  const manipulate = (uri: string) => ({
    ...drawnAs(uri.replace(/\.\w+$/, '.jpg')),
    resize: () => drawnAs('small.jpg'),
  });
  return { SaveFormat: { JPEG: 'jpeg' }, ImageManipulator: { manipulate } };
});

const mockDisk = new Map<string, Uint8Array>();
jest.mock('expo-file-system', () => ({
  File: class {
    uri: string;
    constructor(uri: string) {
      this.uri = uri;
    }
    async bytes() {
      const content = mockDisk.get(this.uri);
      if (!content) throw new Error('No such file');
      return content;
    }
    write(content: Uint8Array) {
      mockDisk.set(this.uri, content);
    }
    open() {
      const content = mockDisk.get(this.uri) ?? new Uint8Array();
      return {
        offset: 0,
        size: content.length,
        readBytes(length: number) {
          return content.slice(this.offset, this.offset + length);
        },
        writeBytes(part: Uint8Array) {
          content.set(part, this.offset);
        },
        close() {},
      };
    }
  },
}));

const sent: [path: string, uri: string, metadata?: FileMetadata][] = [];
let failure: Error | undefined;
const auth = { currentUser: { uid: 'ada' } as { uid: string } | null };
const ref = (path: string) => ({
  putFile: (uri: string, metadata?: FileMetadata) => {
    sent.push([path, uri, metadata]);
    const done = failure ? Promise.reject(failure) : Promise.resolve({ downloadUrl: 'https://files/1' });
    const onProgress = (listen: (progress: object) => void) => listen({ bytesTransferred: 1, totalBytes: 3 });
    return Object.assign(done, { onProgress });
  },
});
provideCloud({ auth, storage: { ref } } as unknown as Cloud);

const { launchImageLibraryAsync, launchCameraAsync, requestCameraPermissionsAsync } = jest.mocked(picker);
const { requestMediaLibraryPermissionsAsync } = jest.mocked(picker);
const chosen = (uri: string) => ({ canceled: false as const, assets: [{ uri, width: 1, height: 1 }] });

beforeEach(() => {
  jest.clearAllMocks();
  sent.length = 0;
  failure = undefined;
  auth.currentUser = { uid: 'ada' };
});

test.each([
  ['file:///a.b/me.jpeg?v=1.2', 'photo', 'jpeg', 'image/jpeg'],
  ['data:image/png;base64,AA', 'photo', 'png', 'image/png'],
  ['data:video/mp4;base64,AA', 'video', 'jpg', 'video/jpg'],
  ['file:///clip.mov', 'video', 'mov', 'video/mov'],
] as const)('%s is uploaded as a %s under a unique name', async (uri, type, extension, contentType) => {
  const onProgressChanged = jest.fn();
  const address = await uploadFile({ uri, type, onProgressChanged });
  expect(sent).toEqual([
    [`users/ada/uuid.${extension}`, uri, { contentType, cacheControl: 'max-age=31536000' }],
  ]);
  expect(onProgressChanged).toHaveBeenCalledWith(0.33);
  expect(address).toBe(type === 'photo' ? 'https://files/1#LE%3Ah%2F%23' : 'https://files/1');
});

test('the phone stays awake only while files are uploaded', async () => {
  const first = uploadFile({ uri: 'a.mp4', type: 'video' });
  expect(mockAwake.size).toBe(1);
  await first;
  failure = new Error('The upload broke off.');
  await expect(uploadFile({ uri: 'b.mp4', type: 'video' })).rejects.toBe(failure);
  await act(async () => {});
  expect(mockAwake.size).toBe(0);
});

test('a picture is uploaded even if its placeholder can’t be created', async () => {
  mockHash.mockRejectedValueOnce(new Error('no such file'));
  expect(await uploadFile({ uri: 'a.png', type: 'photo' })).toBe('https://files/1');
});

test('a cancelled choice, a refused camera permission and a failed upload resolve to undefined', async () => {
  const { result } = renderHook(() => ({ library: usePickAndUploadAsset(), camera: useTakeANewImage() }));
  const { library, camera } = result.current;
  launchImageLibraryAsync.mockResolvedValueOnce({ canceled: true, assets: null });
  expect(await act(library.onPress)).toBeUndefined();
  requestCameraPermissionsAsync.mockResolvedValueOnce({ status: 'denied' } as never);
  expect(await act(camera.onPress)).toBeUndefined();
  expect(launchCameraAsync).not.toHaveBeenCalled();
  expect(sent).toEqual([]);

  failure = new Error('The upload broke off.');
  launchImageLibraryAsync.mockResolvedValueOnce(chosen('a.png'));
  expect(await act(library.onPress)).toBeUndefined();
  expect(showAlert).toHaveBeenCalledWith('The upload broke off.');
  failure = undefined;
  launchImageLibraryAsync.mockResolvedValueOnce(chosen('a.png'));
  expect(await act(library.onPress)).toContain('https://files/1');
  // Browsers can't show the iPhone's own formats.
  expect(launchImageLibraryAsync).toHaveBeenLastCalledWith(
    expect.objectContaining({ preferredAssetRepresentationMode: 'compatible' }),
  );
});

test('a picture that few browsers support is converted to JPEG, and an unreadable one is refused', async () => {
  const pick = renderHook(() => usePickAsset('photo')).result.current;
  const choose = (uri: string, mimeType: string, width = 1) => {
    const [asset] = chosen(uri).assets;
    launchImageLibraryAsync.mockResolvedValueOnce({
      canceled: false,
      assets: [{ ...asset, type: 'image', width, height: width, mimeType }],
    } as picker.ImagePickerResult);
    return pick();
  };
  expect(await choose('me.heic', 'image/heic')).toMatchObject({ uri: 'me.jpg', width: 3, height: 4 });
  expect(await choose('me.jpeg', 'image/heif')).toMatchObject({ uri: 'me.jpg' });
  expect(await choose('me.tiff', 'image/tiff')).toMatchObject({ uri: 'me.jpg' });
  expect(await choose('me.png', 'image/png')).toMatchObject({ uri: 'me.png' });
  expect(await choose('logo.svg', 'image/svg+xml', 0)).toMatchObject({ uri: 'logo.svg' });
  await expect(choose('broken.heic', 'image/heic')).rejects.toThrow("This picture can't be shown.");
  await expect(choose('broken.jpeg', 'image/jpeg', 0)).rejects.toThrow("This picture can't be shown.");
});

test("the location is removed from the app's own copy of a photo or video", async () => {
  const pick = async (type: 'image' | 'video', uri: string, content: string) => {
    mockDisk.set(uri, Buffer.from(content, 'latin1'));
    launchImageLibraryAsync.mockResolvedValueOnce({
      canceled: false,
      assets: [{ uri, type, width: 1, height: 1 }],
    });
    const pickAny = renderHook(() => usePickAsset(type === 'image' ? 'photo' : 'video')).result.current;
    expect(await pickAny()).toMatchObject({ uri });
    return Buffer.from(mockDisk.get(uri) ?? []).toString('latin1');
  };
  expect(await pick('image', 'me.jpg', '\xff\xd8\xff\xe1\0\x06home\xff\xda\0\x02me')).toBe(
    '\xff\xd8\xff\xda\0\x02me',
  );
  expect(await pick('video', 'me.mp4', '\0\0\0\x0amdatme\0\0\0\x0cuuidhome')).toBe(
    '\0\0\0\x0amdatme\0\0\0\x0cfree\0\0\0\0',
  );
});

test("choosing a photo requires a signed-in user, and on Android the user's permission", async () => {
  const pick = renderHook(() => usePickAsset('photo')).result.current;
  jest.replaceProperty(Platform, 'OS', 'android');
  requestMediaLibraryPermissionsAsync.mockResolvedValueOnce({ status: 'denied' } as never);
  await expect(pick()).rejects.toBeInstanceOf(PermissionError);
  const cause = new Error('no activity');
  requestMediaLibraryPermissionsAsync.mockRejectedValueOnce(cause);
  await expect(pick()).rejects.toMatchObject({ cause, message: expect.stringContaining('grant these') });
  launchImageLibraryAsync.mockResolvedValueOnce(chosen('a.png'));
  expect(await pick({ skipPermissionCheck: true })).toMatchObject({ cancelled: false, uri: 'a.png' });
  auth.currentUser = null;
  await expect(pick()).rejects.toThrow('You need to log in first.');
});
