import { Blob as ReadableBlob } from 'node:buffer';
import { type Cloud, provideCloud } from '@/services/cloud';
import { uploadFile } from './uploadFile';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'uuid' }));
// The one of the tests' browser can't be read.
globalThis.Blob = ReadableBlob as typeof Blob;

test("a browser's recording is named by its type without the codecs", async () => {
  const put = jest.fn(async () => ({ downloadUrl: 'https://files/1' }));
  const ref = jest.fn(() => ({ put }));
  provideCloud({ auth: { currentUser: { uid: 'ada' } }, storage: { ref } } as unknown as Cloud);
  const recording = new Blob([], { type: 'video/webm;codecs=vp8,opus' });
  globalThis.fetch = async () => ({ blob: async () => recording }) as Response;

  await uploadFile({ uri: 'blob:http://127.0.0.1:8081/3f', type: 'video' });
  expect(ref).toHaveBeenCalledWith('users/ada/uuid.webm');
  expect(put).toHaveBeenCalledWith(recording, expect.objectContaining({ contentType: 'video/webm' }));
});

test('a photo goes out without the place where it was taken, and still the right way up', async () => {
  const put = jest.fn(async (_file: Blob) => ({ downloadUrl: 'https://files/1' }));
  provideCloud({
    auth: { currentUser: { uid: 'ada' } },
    storage: { ref: () => ({ put }) },
  } as unknown as Cloud);
  const head = 'ffd8 ffe1 0041 457869660000';
  // Turned a quarter, and taken at a place that stands at the block's end.
  const notes = '49492a0008000000 0200 1201 0300 01000000 06000000 2588 0400 01000000 26000000 00000000';
  const place = Buffer.from('51.5007 N, 0.1246 W').toString('hex');
  // Programs that edit photos repeat it in a block of their own.
  const edited = `ffe1 0028 ${Buffer.from('http://ns.adobe.com/xap/1.0/ 51.5007 N').toString('hex')}`;
  const photo = Buffer.from(`${head}${notes}${place}${edited}ffda 0002 1234`.replaceAll(' ', ''), 'hex');
  globalThis.fetch = async () =>
    ({ blob: async () => new Blob([photo], { type: 'image/jpeg' }) }) as Response;

  await uploadFile({ uri: 'blob:http://127.0.0.1:8081/3f', type: 'photo' });
  const sent = Buffer.from(new Uint8Array((await put.mock.lastCall?.[0].arrayBuffer()) ?? []));
  expect(sent.toString('latin1')).not.toContain('51.5');
  expect(sent.toString('hex')).toContain('0112000300000001000600');
  expect(sent.subarray(-2).toString('hex')).toBe('1234');
});
